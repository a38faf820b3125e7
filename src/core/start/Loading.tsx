/*
 * Draws the logo and a spinner, both driven by one shared value that runs from 0 to 1. When the
 * run is complete, the parent is told through `onAnimationFinished`. Without an animation the
 * value starts at 1, everything shows at once and the parent hears nothing.
 */
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';

import SvgComponent from '@operator/Logo';

import { Loader } from '@/design_system/components';
import {
  Animated,
  Easing,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/platform/motion';
import { SafeAreaView } from '@/platform/safe-area';

import type { loadingConfiguration } from '../theme/themeConfiguration';

interface LoadingProps {
  loadingScreenConfig: typeof loadingConfiguration;
  /**
   * Not called when `isAnimated` is false or the animation is cut short, so a caller must not wait
   * for it in the first case.
   */
  onAnimationFinished?: (hasFinished: true) => void;
}

/** The operator's logo while the start reads what it needs. */
export const Loading = ({ loadingScreenConfig, onAnimationFinished }: LoadingProps) => {
  const {
    backgroundColor,
    textColor,
    isAnimated,
    isLogoFadeAnimation,
    isLogoScaleAnimation,
    animationDuration,
  } = loadingScreenConfig;
  const progress = useSharedValue(isAnimated ? 0 : 1);

  // An effect event sees the latest callback without being a dependency, so a new function from
  // the parent doesn't restart the animation.
  const finish = useEffectEvent(() => onAnimationFinished?.(true));
  const animate = useEffectEvent(() => {
    // `||` also replaces 0, so a duration of 0 runs for 1000 ms.
    const timing = { duration: animationDuration || 1000, easing: Easing.linear };
    progress.set(
      withTiming(1, timing, (hasFinished) => {
        // This callback runs on the UI thread, while the parent's state lives on the JavaScript
        // thread, hence the hop.
        if (hasFinished) scheduleOnRN(finish);
      }),
    );
  });
  useEffect(() => {
    if (isAnimated) animate();
  }, [isAnimated]);

  const logo = useAnimatedStyle(() => ({
    opacity: isLogoFadeAnimation ? progress.get() : 1,
    transform: [{ scale: isLogoScaleAnimation ? progress.get() : 1 }],
  }));
  // Fades in with the value even if the logo itself neither fades nor scales.
  const spinner = useAnimatedStyle(() => ({ opacity: progress.get() }));

  return (
    <SafeAreaView style={[styles.screen, { backgroundColor }]}>
      <Animated.View style={[styles.logo, logo]}>
        <SvgComponent width="100%" height="100%" fill={textColor} />
      </Animated.View>
      <Animated.View style={[styles.spinner, spinner]}>
        <Loader size="L" color={textColor} />
      </Animated.View>
    </SafeAreaView>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  logo: { flexDirection: 'row', width: '80%', maxWidth: 300, minHeight: 500 },
  spinner: { position: 'absolute', top: '70%' },
});
