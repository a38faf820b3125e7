import { getTimeAsString } from '@/shared/dates/dates';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';

import { getMiddle } from './getMiddle';

/** The times written below a chart: at its start, in the middle and at its end. */
export function useChartTime(points: { time: Date }[]) {
  const { formatTime } = useDateTimeFormat();
  const start = points[0]?.time;
  const end = points.at(-1)?.time;
  if (!start || !end) return { startTime: '', midTime: '', endTime: '' };

  return {
    startTime: formatTime(getTimeAsString(start)),
    midTime: formatTime(getTimeAsString(getMiddle(start, end))),
    endTime: formatTime(getTimeAsString(end)),
  };
}
