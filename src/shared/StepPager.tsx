import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { isRTLEnabled, themedStyles } from '@/design_system/theme';
import { Animated, css, useReducedMotion } from '@/platform/motion';

interface ProgressBarProps {
  /** What the steps lead to, for screen readers. */
  title: string;
  currentStep: number;
  totalSteps: number;
}

interface StepPagerProps extends ProgressBarProps {
  /** Names the page on show. */
  page: string;
  children: ReactNode;
}

/**
 * Pages that lead only forwards, under a bar that shows how far the driver has come. No other page than
 * the one on show is there, for fingers, keys and screen readers alike.
 */
export const StepPager = ({ page, children, ...progress }: StepPagerProps) => {
  const isStill = useReducedMotion();
  const [firstPage] = useState(page);
  const isNext = page !== firstPage && !isStill;
  return (
    <View style={styles.pager}>
      <ProgressBar {...progress} />
      <Animated.View
        key={page}
        style={[styles.page, isNext && arrival[isRTLEnabled() ? 'rtl' : 'ltr']]}
      >
        {children}
      </Animated.View>
    </View>
  );
};

const ProgressBar = ({ title, currentStep, totalSteps }: ProgressBarProps) => {
  const barStyles = useBarStyles();
  const isStill = useReducedMotion();
  const width = `${(100 * currentStep) / totalSteps}%` as const;
  return (
    <View
      accessible
      role="progressbar"
      aria-label={title}
      aria-valuemin={0}
      aria-valuemax={totalSteps}
      aria-valuenow={currentStep}
      // Phones would make a percentage of it.
      aria-valuetext={`${currentStep} / ${totalSteps}`}
      style={barStyles.bar}
    >
      <View style={barStyles.track} />
      <Animated.View style={[barStyles.filled, { width }, !isStill && growth]} />
    </View>
  );
};

const growth = { transitionProperty: 'width', transitionDuration: 500 } as const;

const arriveFrom = (translateX: number) => ({
  animationName: css.keyframes({
    from: { opacity: 0, transform: [{ translateX }] },
    to: { opacity: 1, transform: [{ translateX: 0 }] },
  }),
  animationDuration: 250,
  animationTimingFunction: 'ease-out' as const,
});
const arrival = { ltr: arriveFrom(80), rtl: arriveFrom(-80) };

const styles = StyleSheet.create({ pager: { flex: 1, overflow: 'hidden' }, page: { flex: 1 } });

const useBarStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: { height: 6 },
    track: {
      ...StyleSheet.absoluteFill,
      backgroundColor: theme.colorPrimary,
      opacity: 0.4,
    },
    filled: {
      height: 6,
      borderEndEndRadius: theme.roundnessBorderRadius,
      borderStartEndRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.colorPrimary,
    },
  }),
);
