import { sortByTime, timeComporatorAsc, type ChartPoint } from './scaleChart';

/** The top of the value range in whole numbers, and its half for the label of the middle line. */
export const getMaxAndAvgChargeValues = (schedule: ChartPoint[], history: ChartPoint[]) => {
  let largest = 0;
  for (const { value } of [...schedule, ...history]) {
    if (value && value > largest) largest = value;
  }
  const maxCharge = Math.ceil(largest);
  return { maxCharge, averageCharge: Math.round(maxCharge / 2) };
};

/** The history with values only where the schedule plans no power. */
export const getOutOfChargeItemsList = (
  schedule: ChartPoint[],
  history: ChartPoint[],
): ChartPoint[] => {
  const spans = getOutOfChargeSpans(schedule);
  return history.map((point) => {
    const time = Number(point.time);
    const isOutOfCharge = spans.some(({ start, end }) => time >= start && time <= end);
    return isOutOfCharge ? point : { ...point, value: null };
  });
};

/** From the first point of each run of zeros to the next point that isn't zero. */
const getOutOfChargeSpans = (schedule: ChartPoint[]) => {
  const spans: { start: number; end: number }[] = [];
  let start: number | undefined;
  for (const { time, value } of schedule) {
    if (value === 0) {
      start ??= Number(time);
    } else if (start !== undefined) {
      spans.push({ start, end: Number(time) });
      start = undefined;
    }
  }
  return spans;
};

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
