import { sortByTime, timeComporatorAsc } from '@/design_system/components/time-chart/sortByTime';
import type { ChartPoint } from '@/design_system/components/time-chart/types';

/** Sorted copies of schedule and history that begin and end together, so that they share a time axis. */
export const reconcileChartTimeBounds = (schedule: ChartPoint[], history: ChartPoint[]) => {
  const chargingSchedule = sortByTime(schedule);
  const powerHistory = sortByTime(history);
  return {
    chargingSchedule: stretchTo(powerHistory, chargingSchedule),
    powerHistory: stretchTo(chargingSchedule, powerHistory),
  };
};

/** Adds empty points where the others begin earlier or end later. */
const stretchTo = (others: ChartPoint[], points: ChartPoint[]) => {
  const [first, last] = [points[0], points.at(-1)];
  const [otherFirst, otherLast] = [others[0], others.at(-1)];
  if (!first || !last || !otherFirst || !otherLast) return points;
  return [
    ...(timeComporatorAsc(otherFirst, first) < 0 ? [{ time: otherFirst.time, value: null }] : []),
    ...points,
    ...(timeComporatorAsc(otherLast, last) > 0 ? [{ time: otherLast.time, value: null }] : []),
  ];
};
