/*
 * Decides whether a hint for a long list is shown and how it fades. The content's height sets
 * `isShown`, and both height and scroll offset drive one shared `opacity`, from which the style
 * takes fade and slide.
 */
import { useCallback, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { useTheme } from '@/design_system/theme';
import { useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion';

/** The part of the window that the list has. */
export const LIST_SHARE = 0.6;

const FADE = { duration: 300 };
/**
 * At opacity 0.5 the hint stands 10 * (1 - 0.5) = 5 lower than when fully shown.
 */
const SLIDE = 10;

/** Says that a list goes on below, until the driver has scrolled. */
export function useScrollHint() {
  const { theme } = useTheme();
  const { height: windowHeight } = useWindowDimensions();
  const [isShown, setIsShown] = useState(false);
  const opacity = useSharedValue(1);

  const style = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ translateY: SLIDE * (1 - opacity.get()) }],
  }));

  const onContentSizeChange = useCallback(
    (_width: number, height: number) => {
      const isLong = height > LIST_SHARE * windowHeight;
      setIsShown(isLong);
      opacity.set(withTiming(isLong ? 1 : 0, FADE));
    },
    [opacity, windowHeight],
  );
  // Back near the top, the hint fades in again.
  const onScroll = useCallback(
    (offset: number) => opacity.set(withTiming(offset > theme.spacingM ? 0 : 1, FADE)),
    [opacity, theme.spacingM],
  );

  return { isShown, style, onContentSizeChange, onScroll };
}
