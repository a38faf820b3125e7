import { scaleLinear, scaleTime } from 'd3-scale';

/** A value at an instant. Without a value the line has a gap there. */
export interface ChartPoint {
  time?: Date;
  value?: number | null;
}

type DatedPoint = ChartPoint & { time: Date };

export interface ChartSeries {
  points: ChartPoint[];
  color: string;
}

/** The written times below a chart. */
export interface ChartTimes {
  startTime: string;
  midTime: string;
  endTime: string;
}

/** A chart point and its place in the drawing, counted from the start edge and the top. */
export interface Pivot {
  coordinates: { x: number; y: number };
  item: DatedPoint;
}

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

/** Orders chart points by time, earliest first. */
export const timeComporatorAsc = (one: ChartPoint, other: ChartPoint) =>
  Number(one.time) - Number(other.time);

/** A sorted copy without the points whose time is missing or no date. */
export const sortByTime = (points: ChartPoint[]) => points.filter(isDated).sort(timeComporatorAsc);

const isDated = (point: ChartPoint): point is DatedPoint => !Number.isNaN(Number(point.time));
