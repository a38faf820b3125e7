/*
 * Draws a block of a given height and, over it and its children, a gradient band that crosses it
 * again and again. The block clips the band, so the light shows only while it passes. Where the
 * theme has no gradient component, or reduced motion is on, the plain block is left.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { isRTLEnabled, themedStyles, useTheme } from '@/design_system/theme';
import { Animated, css, useReducedMotion } from '@/platform/motion';

type SkeletonProps = ViewProps & {
  height: number;
  /** As wide as its place unless given. */
  width?: number;
  borderRadius?: number;
};

/** Holds the place of something that loads, with a band of light sweeping over it. */
export const Skeleton = ({
  height,
  width,
  borderRadius,
  children,
  style,
  ...rest
}: SkeletonProps) => {
  const { theme, GradientComponent } = useTheme();
  const styles = useStyles();
  const isStill = useReducedMotion();
  // The radius is compared with undefined so that 0 still counts and gives square corners.
  return (
    <View
      {...rest}
      style={[
        styles.block,
        { height, width },
        borderRadius !== undefined && { borderRadius },
        style,
      ]}
    >
      {children}
      {GradientComponent && !isStill && (
        <Animated.View style={[styles.band, sweep]}>
          <GradientComponent
            colors={[theme.color1, theme.color2, theme.color1]}
            start={{ x: 0, y: 0.5 }}
            end={{ x: 1, y: 0.5 }}
            style={styles.light}
          />
        </Animated.View>
      )}
    </View>
  );
};

/** Width of the band in widths of the block. */
const BAND = 2.05;
/**
 * The wait and the crossing add up to one cycle: 800 + 1150 = 1950.
 */
const PAUSE = 800;
const SWEEP = 1150;

/**
 * A percentage in `translateX` is a share of the band's own width, not the block's. The band is
 * anchored at `start`, which is the right edge in a right-to-left layout, so the sign flips there.
 */
const outside = (share: number) => ({
  transform: [{ translateX: `${(isRTLEnabled() ? -share : share) * 100}%` as const }],
});

/**
 * At -1 the band lies just before the block. It stays there for 800 / 1950, about 41% of the
 * cycle, then moves on by 1 / 2.05, about 49% of its own width, which is exactly one block, so it
 * ends just past the far edge. The layout direction is read once, when the module loads.
 */
const sweep = {
  animationName: css.keyframes({
    '0%': outside(-1),
    [`${(100 * PAUSE) / (PAUSE + SWEEP)}%`]: outside(-1),
    '100%': outside(1 / BAND),
  }),
  animationDuration: PAUSE + SWEEP,
  animationTimingFunction: 'ease-in-out' as const,
  animationIterationCount: 'infinite' as const,
};

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    block: {
      backgroundColor: theme.color1,
      borderRadius: theme.roundnessBorderRadius,
      overflow: 'hidden',
    },
    band: { position: 'absolute', top: 0, bottom: 0, start: 0, width: `${BAND * 100}%` },
    light: { flex: 1, opacity: 0.5 },
  }),
);
