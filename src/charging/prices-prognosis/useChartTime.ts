import { getTimeAsString, roundToNearest10Minutes, useDateTimeFormat } from '@/shared';

/** The times written below a chart: at its start, in the middle and at its end. */
export function useChartTime(points: { time: Date }[]) {
  const { formatTime } = useDateTimeFormat();
  const start = points[0]?.time;
  const end = points.at(-1)?.time;
  if (!start || !end) return { startTime: '', midTime: '', endTime: '' };

  const middle = new Date((start.getTime() + end.getTime()) / 2);
  return {
    startTime: formatTime(getTimeAsString(start)),
    midTime: formatTime(getTimeAsString(roundToNearest10Minutes(middle))),
    endTime: formatTime(getTimeAsString(end)),
  };
}
