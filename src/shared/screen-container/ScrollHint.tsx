/*
 * Tells the reader of a long screen that more lies below. The hook compares the content's height
 * with the visible one and gives its caller two handlers to attach to the scroll view, plus the
 * hint's properties to spread into ScrollHint. Scrolling changes only a shared value, so the fade
 * needs no render.
 */
import { useCallback, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { Icon, Typography } from '@/design_system/components';
import { chevronDownSolid } from '@/design_system/icons';
import { themedStyles, useTheme } from '@/design_system/theme';
import { hexToRgba } from '@/design_system/theme/hexToRgba';
import { Animated, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion';

const FADE = { duration: 300 };
/**
 * How far the hint sinks while it fades: at half opacity it lies 5 lower, at none 10.
 */
const SLIDE = 10;

/** When a `ScrollHint` shows: `visibleHeight` of the content can be seen without scrolling. */
export function useScrollHint(visibleHeight: number) {
  const { theme } = useTheme();
  const [contentHeight, setContentHeight] = useState(0);
  // The content's height starts at 0, so nothing shows before it is measured. An infinite visible
  // height keeps the hint away too.
  const isShown = contentHeight > visibleHeight;
  const opacity = useSharedValue(1);

  const fading = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: SLIDE * (1 - opacity.get()) }],
  }));

  const onContentSizeChange = useCallback(
    (_width: number, height: number) => setContentHeight(height),
    [],
  );
  // A small scroll up to spacingM leaves the hint alone. Back near the top it fades in again.
  const onScroll = useCallback(
    (offset: number) => opacity.set(withTiming(offset > theme.spacingM ? 0 : 1, FADE)),
    [opacity, theme.spacingM],
  );

  return { hint: { isShown, fading }, onContentSizeChange, onScroll };
}

type ScrollHintProps = ReturnType<typeof useScrollHint>['hint'] & {
  /** Lies over the end of what can be seen, which fades into it. */
  isFloating?: boolean;
};

/** Says that the content goes on below, until the driver has scrolled. */
export const ScrollHint = ({ isShown, fading, isFloating }: ScrollHintProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  // Fade comes first, so it is painted behind the text and the icon.
  return (
    isShown && (
      <Animated.View style={[styles.hint, isFloating && styles.floating, fading]}>
        {isFloating && <Fade />}
        <Typography type="bodySmall" bold>
          {t('common:scroll-for-more')}
        </Typography>
        <Icon icon={chevronDownSolid} size="XS" />
      </Animated.View>
    )
  );
};

/**
 * The base colour with no opacity runs into the full one, which is given twice so that the lower
 * part stays solid behind the text. A theme without a GradientComponent gets no fade.
 */
const Fade = () => {
  const { theme, GradientComponent } = useTheme();
  return (
    GradientComponent && (
      <GradientComponent
        colors={[hexToRgba(theme.colorBase, 0), theme.colorBase, theme.colorBase]}
        start={{ x: 0, y: 0 }}
        end={{ x: 0, y: 1 }}
        style={StyleSheet.absoluteFill}
      />
    )
  );
};

/**
 * The floating hint lets presses through to the content beneath it. Its paddingTop overrides the
 * upper half of paddingVertical.
 */
const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    hint: { alignItems: 'center', paddingVertical: theme.spacingXS },
    floating: {
      position: 'absolute',
      bottom: 0,
      start: 0,
      end: 0,
      flexDirection: 'row',
      justifyContent: 'center',
      gap: theme.spacingXXS,
      paddingTop: theme.spacingL,
      pointerEvents: 'none',
    },
  }),
);
