import { Dimensions, StyleSheet, View } from 'react-native';

import { themedStyles, useTheme } from '@/design_system/theme';
import { Animated, css, cubicBezier, useReducedMotion } from '@/platform/motion';

/** A thin strip over what is being loaded. Nobody knows how long it takes. */
export const LoadingProgressBar = () => {
  const styles = useStyles();
  const { words } = useTheme();
  const { width } = Dimensions.get('screen');
  const isStill = useReducedMotion();
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={words.loading}
      style={[styles.strip, { width }]}
    >
      <View style={[StyleSheet.absoluteFill, styles.ground]} />
      <Animated.View style={[styles.segment, { width: width / 2 }, !isStill && slide]} />
    </View>
  );
};

const WAIT_MS = 125;
const MOVE_MS = 250;

const start = { transform: [{ translateX: '-100%' }] };
// Made once: each new rule makes a browser look at the whole page again, with all pins of the map.
const slide = {
  animationName: css.keyframes({
    '0%': start,
    [`${(100 * WAIT_MS) / (WAIT_MS + MOVE_MS)}%`]: {
      ...start,
      animationTimingFunction: cubicBezier(0, 0.5, 1, 0.5),
    },
    '100%': { transform: [{ translateX: '200%' }] },
  }),
  animationDuration: WAIT_MS + MOVE_MS,
  animationIterationCount: 'infinite' as const,
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    strip: { zIndex: 1, height: 2.5, overflow: 'hidden' },
    ground: { backgroundColor: theme.colorPrimary, opacity: 0.5 },
    segment: {
      height: 2.5,
      borderRadius: theme.roundnessBorderRadius,
      backgroundColor: theme.colorPrimary,
    },
  }),
);
