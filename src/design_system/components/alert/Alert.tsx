/*
 * Shows a coloured box with an icon, a title and a message, passes its text on for announcement,
 * and can be folded away. The type picks icon and colour tokens, which are looked up in the
 * current theme. `useFoldAway` owns the closing: its state goes through 'folding' to 'gone', and
 * from then on nothing is drawn. The close button tells the caller first and then starts the fold.
 */
import { Pressable, StyleSheet, View, type ViewProps } from 'react-native';

import { Icon } from '@/design_system/components/icon';
import { Typography } from '@/design_system/components/typography';
import { xmark } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { normalizeSize } from '@/design_system/theme/normalizeSize';
import { Animated } from '@/platform/motion';

import { alertLooks, type AlertType } from './alertLooks';
import { useAnnouncement } from './useAnnouncement';
import { useFoldAway } from './useFoldAway';

type AlertProps = ViewProps & {
  type?: AlertType;
  title?: string;
  message?: string;
  /** Shows a button that folds the alert away; it comes back only when it is mounted anew. */
  dismissable?: boolean;
  /**
   * Called when the close button is pressed, before the fold begins, not once the alert has gone.
   */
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
  const { theme } = useTheme();
  const styles = useStyles();
  const { state, foldAway, onLayout, foldStyle } = useFoldAway();
  // A caller silences the alert with `aria-live="off"`. One that has gone must be silent too,
  // because the hook below still runs for it.
  const isSilent = state === 'gone' || rest['aria-live'] === 'off';
  // Empty parts are dropped before joining, so a title alone carries no stray line break. This
  // call has to stay above the early return: React needs the same hooks in each render.
  useAnnouncement(isSilent ? undefined : [title, message].filter(Boolean).join('\n'));
  if (state === 'gone') return null;

  const { icon, color, tint } = alertLooks[type];
  const close = () => {
    onClose?.();
    foldAway();
  };
  // The outer view is measured and folded, while the caller's `style` goes to the box inside it,
  // so margins given there fold away too. The button is disabled while folding, so that a second
  // press does not call `onClose` again. Its label falls back to the message when there is no
  // title.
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
            aria-label={title || message}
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

/**
 * `closeRoom` keeps the title clear of the close button, which lies over the top end corner and
 * takes no room in the layout.
 */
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
