/*
 * Draws a share as two equal circles, one over the other: a whole one in the danger colour, then a
 * success-coloured one that getArcProps cuts to the share.
 */
import type { StyleProp, ViewStyle } from 'react-native';

import { getArcProps } from '@/design_system/components/progress-arc/getArcProps';
import { useTheme } from '@/design_system/theme';
import { Circle, Svg } from '@/platform/drawing';

interface ProgressCircleProps {
  percentage: number;
  style?: StyleProp<ViewStyle>;
}

/**
 * Half of the stroke lies outside the radius, so the ring reaches 47 of the 50 units to the edge.
 */
const circle = { cx: 50, cy: 50, r: 44, strokeWidth: 6, fill: 'none' };

/** The share grows from the top to the left: against the countdown's way. */
export const ProgressCircle = ({ percentage, style }: ProgressCircleProps) => {
  const { theme } = useTheme();
  return (
    <Svg aria-hidden width={52} height={52} viewBox="0 0 100 100" style={[turned, style]}>
      <Circle {...circle} stroke={theme.colorDanger} />
      <Circle
        {...circle}
        stroke={theme.colorSuccess}
        {...getArcProps(circle.r, percentage, false)}
      />
    </Svg>
  );
};

/**
 * A circle's stroke begins at its right; this turn brings the beginning to the top. A transform in
 * the caller's style would replace it.
 */
const turned: ViewStyle = { transform: [{ rotate: '-90deg' }] };
