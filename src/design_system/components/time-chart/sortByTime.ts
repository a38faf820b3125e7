import type { ChartPoint, DatedPoint } from './types';

/** Orders chart points by time, earliest first. */
export const timeComporatorAsc = (one: ChartPoint, other: ChartPoint) =>
  Number(one.time) - Number(other.time);

/** A sorted copy without the points whose time is missing or no date. */
export const sortByTime = (points: ChartPoint[]) => points.filter(isDated).sort(timeComporatorAsc);

const isDated = (point: ChartPoint): point is DatedPoint => !Number.isNaN(Number(point.time));
