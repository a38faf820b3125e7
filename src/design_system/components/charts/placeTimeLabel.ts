import { CHART_HEIGHT } from './scaleChart';

export interface Size {
  width: number;
  height: number;
}

/** Side of the round marker of the cursor's point. */
export const MARKER_SIDE = 40;

/** Beside the point rather than over the chart's edge, and above it in the lower half. */
export const placeTimeLabel = (
  point: { x: number; y: number },
  { width, height }: Size,
  containerWidth: number,
) => ({
  start: point.x + timeLabelShift(point.x, width, containerWidth),
  top: point.y + (point.y > CHART_HEIGHT / 2 ? -1.5 : 0.5) * height,
});

const timeLabelShift = (x: number, width: number, containerWidth: number) => {
  if (x + width / 2 >= containerWidth) return -width;
  return x - width / 2 < 0 ? 0 : -MARKER_SIDE / 2;
};
