import { parseISO } from 'date-fns/parseISO';

import type { PricePeriodToUSchema } from '@/platform/backend-client';
import { addToDate, parseDate } from '@/shared/dates/dates';
import { DateFormats } from '@/shared/dates/useDateTimeFormat';

type PricedPeriod = {
  [Field in keyof PricePeriodToUSchema]-?: NonNullable<PricePeriodToUSchema[Field]>;
};

const isPriced = (period: PricePeriodToUSchema): period is PricedPeriod =>
  !!period.atDay && !!period.atTime && !!period.pricePerKwh;

/** The periods that have a price, by their day, in the order in which they arrive. */
export function groupByDay(periods: PricePeriodToUSchema[] = []) {
  const days = new Map<string, PricedPeriod[]>();
  periods.filter(isPriced).forEach((period) => {
    days.set(period.atDay, [...(days.get(period.atDay) ?? []), period]);
  });
  return days;
}

/** In minutes. The backend writes an hour as 1. */
export const getPeriodLength = (granularity?: number | null) =>
  granularity === 1 ? 60 : (granularity ?? 0);

/** A day's line begins where its first period does, and reaches each price where its period ends. */
export const toChartPoints = (periods: PricedPeriod[], minutes: number) =>
  periods.map(({ atDay, atTime, pricePerKwh }, index) => {
    const start = parseISO(`${atDay}T${atTime}`);
    return { value: pricePerKwh, time: index ? addToDate(start, minutes, 'minute') : start };
  });

/** Whether a period of so many minutes runs now. It counts within the hour in which it begins. */
export function isCurrentPricingPeriod(day: string, time: string, granularity?: number) {
  const now = new Date();
  if (!granularity || parseDate(now, DateFormats.DATE_FORMAT_Y_M_D_DASH) !== day) return false;
  const [hour, minute = 0] = time.split(':').map(Number);
  const minutesSince = now.getMinutes() - minute;
  return now.getHours() === hour && minutesSince >= 0 && minutesSince < granularity;
}
