/*
 * Shows a spinner that is announced as a progress bar. `Loader` settles kind, size and colour;
 * `Spinner` looks the kind up in the `spinners` table and gives all its pieces one endless
 * animation, each shifted by its own head start.
 */
import { StyleSheet, View, type ViewProps } from 'react-native';

import { useTheme, type LoaderType } from '@/design_system/theme';
import { Animated, useReducedMotion } from '@/platform/motion';

import { spinners, type LoaderSize } from './spinners';

type LoaderProps = ViewProps & { size?: LoaderSize; color?: string; type?: LoaderType };

/**
 * These are lower than some spinners: "flow" in size L is 70 wide and high in a row of 44.
 */
const ROW_HEIGHTS: Record<LoaderSize, number> = { S: 20, M: 32, L: 44 };

/** A spinner in a row of its size's height; the larger kinds reach over it. */
export const Loader = ({ size = 'S', color, type, style, ...rest }: LoaderProps) => {
  const { theme, words } = useTheme();
  // The caller's kind goes before the theme's.
  const kind = type ?? theme.loaderType ?? 'flow';
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      aria-label={words.loading}
      {...rest}
      style={[styles.row, { height: ROW_HEIGHTS[size] }, style]}
    >
      <Spinner kind={kind} size={size} color={color ?? theme.colorTextNormal} />
    </View>
  );
};

const Spinner = ({ kind, size, color }: { kind: LoaderType; size: LoaderSize; color: string }) => {
  const isStill = useReducedMotion();
  // The dots of "flow" are the one kind that says "wait" without moving.
  const {
    sides,
    duration,
    easing = 'ease-in-out',
    movement,
    pieces,
  } = spinners[isStill ? 'flow' : kind];
  // Taken from the kind that is really drawn: with reduced motion a "pulse" of size M takes the 46
  // of "flow", not its own 24.
  const side = sides[size];
  // Without motion the pieces stay at their plain style, which for "flow" is three dots of full
  // size. Otherwise a negative delay starts a piece in the midst of its round, so the pieces are
  // out of step from the first frame.
  const motion = isStill
    ? undefined
    : {
        animationName: movement,
        animationDuration: duration,
        animationTimingFunction: easing,
        animationIterationCount: 'infinite' as const,
      };
  return (
    <View style={{ width: side, height: side }}>
      {pieces.map(({ style, ahead }, index) => (
        <Animated.View
          key={index}
          style={[
            styles.piece,
            style,
            { backgroundColor: color },
            motion && { ...motion, animationDelay: -ahead },
          ]}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  piece: { position: 'absolute' },
});
