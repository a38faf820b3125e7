import { DateFormats, parseDate } from '@/shared';

/** Whether a period of so many minutes runs now. It counts within the hour in which it begins. */
export function isCurrentPricingPeriod(day: string, time: string, granularity?: number) {
  const now = new Date();
  if (!granularity || parseDate(now, DateFormats.DATE_FORMAT_Y_M_D_DASH) !== day) return false;
  const [hour, minute = 0] = time.split(':').map(Number);
  const minutesSince = now.getMinutes() - minute;
  return now.getHours() === hour && minutesSince >= 0 && minutesSince < granularity;
}
