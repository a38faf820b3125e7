import type { ChartPoint } from '@/design_system/components/time-chart/types';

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
