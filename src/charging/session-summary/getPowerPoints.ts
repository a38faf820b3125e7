import type { PowerHistorySchema } from '@/platform/backend-client';
import { addToDate, differenceInSeconds, subSeconds } from '@/shared/dates/dates';

/** A charger that measures does so at least once a minute. */
const LONGEST_GAP = 60;

/** Where a charger has measured nothing for a while, no power has flowed: the line goes down to 0. */
export function getMeterValuesGapRangeDates(sample: Date, nextSample: Date) {
  if (differenceInSeconds(nextSample, sample) <= LONGEST_GAP) return [];
  return [
    { time: addToDate(sample, 1, 'seconds'), value: 0 },
    { time: subSeconds(nextSample, 1), value: 0 },
  ];
}

export function getPowerPoints(powerHistory: PowerHistorySchema[]) {
  const points = powerHistory.map(({ timestamp, value }) => ({
    time: new Date(timestamp),
    value: Number(value),
  }));
  return points.flatMap((point, index) => {
    const next = points[index + 1];
    return next ? [point, ...getMeterValuesGapRangeDates(point.time, next.time)] : [point];
  });
}
