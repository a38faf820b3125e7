/*
 * Draws a coloured message box with an icon and has its text announced through useAnnouncement. A
 * dismissable one goes one way, from shown to folding to gone: the close button calls onClose and
 * starts the fold, the animation shrinks the outer view from its last measured height, and its end
 * sets the state in which the component renders nothing. That state lives in the component, so new
 * props don't bring a closed alert back.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View, type LayoutChangeEvent, type ViewProps } from 'react-native';

import {
  circleCheckSolid,
  circleInfoSolid,
  circleXmarkSolid,
  triangleExclamationSolid,
  xmark,
} from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { normalizeSize } from '@/design_system/theme/normalizeSize';
import {
  Animated,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/platform/motion';

import { Icon } from './Icon';
import { Typography } from './Typography';
import { useAnnouncement } from './useAnnouncement';

type AlertProps = ViewProps & {
  type?: AlertType;
  title?: string;
  message?: string;
  /** Shows a button that folds the alert away; it comes back only when it is mounted anew. */
  dismissable?: boolean;
  onClose?: () => void;
};

/** A message in the flow of a screen. */
export const Alert = ({
  type = 'info',
  title,
  message,
  dismissable = false,
  onClose,
  style,
  ...rest
}: AlertProps) => {
  const { theme, words } = useTheme();
  const styles = useStyles();
  const { state, foldAway, onLayout, foldStyle } = useFoldAway();
  // A caller whose text keeps changing can turn the announcement off with aria-live="off"; a
  // closed alert stays silent even if its props change.
  const isSilent = state === 'gone' || rest['aria-live'] === 'off';
  useAnnouncement(isSilent ? undefined : [title, message].filter(Boolean).join('\n'));
  // This return has to stay below the hooks, since React needs the same hooks in the same order on
  // each render.
  if (state === 'gone') return null;

  const { icon, color, tint } = alertLooks[type];
  // onClose runs at the press, about 300 ms before the alert is gone. foldAway then disables the
  // button, so a second press isn't reported again.
  const close = () => {
    onClose?.();
    foldAway();
  };
  // The outer view is measured and folded, the inner one carries the look. rest comes after role
  // and aria-live, so a caller can replace both, while style reaches the inner box alone.
  return (
    <Animated.View onLayout={onLayout} style={[styles.fold, foldStyle]}>
      <View
        role="alert"
        aria-live="polite"
        {...rest}
        style={[styles.box, { borderColor: theme[color], backgroundColor: theme[tint] }, style]}
      >
        <View style={[styles.titleRow, !!message && styles.gap, dismissable && styles.closeRoom]}>
          <Icon icon={icon} iconColor={theme[color]} />
          <Typography type="bodySmall" bold={!!message} style={styles.title}>
            {title}
          </Typography>
        </View>
        {!!message && <Typography type="bodySmall">{message}</Typography>}
        {dismissable && (
          <Pressable
            accessibilityRole="button"
            aria-label={words.close}
            disabled={state === 'folding'}
            hitSlop={{ bottom: 10, left: 10, right: 10 }}
            onPress={close}
            style={styles.close}
          >
            <Icon icon={xmark} />
          </Pressable>
        )}
      </View>
    </Animated.View>
  );
};

/** Lets a view shrink and fade away; what lies below moves up meanwhile. */
const useFoldAway = () => {
  const [state, setState] = useState<'shown' | 'folding' | 'gone'>('shown');
  const height = useSharedValue(0);
  // The share of the height that is left, from 1 for an untouched view down to 0. At 0.5 a view of
  // 80 is 40 high and half transparent.
  const rest = useSharedValue(1);

  const foldAway = () => {
    setState('folding');
    rest.set(withTiming(0, { duration: 300 }, () => scheduleOnRN(setState, 'gone')));
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    // Once the fold runs, a layout reports an already reduced height; taking that as the base
    // would shrink the view twice over.
    if (state === 'shown') height.set(nativeEvent.layout.height);
  };
  // An untouched view keeps growing and shrinking with its content.
  const foldStyle = useAnimatedStyle(() =>
    rest.get() === 1 ? {} : { height: height.get() * rest.get(), opacity: rest.get() },
  );
  return { state, foldAway, onLayout, foldStyle };
};

/** Icon and colour tokens by the kind of a message. */
export const alertLooks = {
  info: { icon: circleInfoSolid, color: 'colorInfo', tint: 'colorInfo30' },
  success: { icon: circleCheckSolid, color: 'colorSuccess', tint: 'colorSuccess30' },
  warning: { icon: triangleExclamationSolid, color: 'colorWarning', tint: 'colorWarning30' },
  danger: { icon: circleXmarkSolid, color: 'colorDanger', tint: 'colorDanger30' },
} as const;

export type AlertType = keyof typeof alertLooks;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    fold: { overflow: 'hidden' },
    box: {
      paddingHorizontal: normalizeSize(7),
      paddingVertical: normalizeSize(7, true),
      borderWidth: 1,
      borderRadius: theme.roundnessBorderRadius,
      overflow: 'hidden',
    },
    titleRow: { flexDirection: 'row' },
    gap: { marginBottom: theme.spacingXS },
    closeRoom: { paddingEnd: 35 },
    title: { flex: 1, alignSelf: 'center', marginStart: theme.spacingXS },
    close: { position: 'absolute', top: 0, end: 0, padding: 7 },
  }),
);
