import { scaleLinear, scaleTime } from 'd3-scale';

import { sortByTime } from './sortByTime';
import type { ChartPoint, ChartSeries } from './types';

/** Height of every chart's drawing area. */
export const CHART_HEIGHT = 140;
export const LINE_WIDTH = 3;

/** The points that a chart draws, and their places in its drawing area. */
export interface ScaledChart {
  series: ChartSeries[];
  toX: (point: ChartPoint) => number;
  toY: (point: ChartPoint) => number;
}

export const hasValue = ({ value }: ChartPoint) => Number.isFinite(value);

/** All series share one time axis; values outside the range stay at its edge. */
export const scaleChart = (
  series: ChartSeries[],
  maxValue: number,
  width: number,
  margin: number,
): ScaledChart => {
  const all = sortByTime(series.flatMap(({ points }) => points));
  const times = scaleTime(
    [Number(all[0]?.time), Number(all.at(-1)?.time)],
    [margin, width - margin],
  );
  const values = scaleLinear([0, maxValue || 1], [CHART_HEIGHT - margin, margin]).clamp(true);
  return {
    series: series.map((one) => ({ ...one, points: sortByTime(one.points) })),
    toX: ({ time }) => times(Number(time)),
    toY: ({ value }) => values(value ?? 0),
  };
};
