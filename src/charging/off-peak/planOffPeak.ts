import type { TariffOfPriceType } from '@/platform/backend-client';
import {
  addToDate,
  differenceInMinutes,
  getDateByString,
  getNextByString,
  getTimeAsString,
} from '@/shared/dates/dates';

type OffPeakTariff = Partial<TariffOfPriceType<'optimised'>>;

export interface OffPeakPlan {
  /** When the car is to be ready. */
  chargeByTime: Date;
  /** What it is to have taken by then, in kWh. */
  targetCharge: number;
}

const nextDay = (date: Date) => addToDate(date, 1, 'day');

/** A time that has passed means the next one at that hour, also when the plan has been open overnight. */
function toComing(date: Date) {
  const now = new Date();
  if (date >= now) return date;
  const today = getNextByString(getTimeAsString(date));
  return today < now ? nextDay(today) : today;
}

/** The hours at the night price, as far as the car is to be ready within them. */
function getOffPeakTime(tariff: OffPeakTariff, chargeByTime: Date) {
  const { optimisedTariffStart, optimisedTariffEnd } = tariff;
  if (!optimisedTariffStart || !optimisedTariffEnd) return undefined;
  const start = getDateByString(optimisedTariffStart);
  const end = getDateByString(optimisedTariffEnd);
  // A night that begins after midnight comes again as a whole: its start doesn't stay behind.
  const isOver = start < end && end < new Date();
  const comingStart = isOver ? nextDay(start) : start;
  const ready = toComing(chargeByTime);
  return comingStart <= ready && ready <= toComing(end) ? { start: comingStart, ready } : undefined;
}

export const isOffPeakPossible = (tariff: OffPeakTariff, { chargeByTime }: OffPeakPlan) =>
  !!getOffPeakTime(tariff, chargeByTime);

/** From when until when the car can be ready at the night price. After midnight that night is over for new plans. */
export function getReadyHours(tariff: OffPeakTariff) {
  const { optimisedTariffStart: from, optimisedTariffEnd: until } = tariff;
  const isPossible = !!from && !!until && !!getOffPeakTime(tariff, getNextByString(until));
  return isPossible ? { from, until } : undefined;
}

export const getBoostPrice = (
  { priceForEnergyAtDay }: OffPeakTariff,
  { targetCharge }: OffPeakPlan,
) => targetCharge * (priceForEnergyAtDay || 0);

/** What the night can't deliver is charged at the day's price. */
export function getOptimizedPrice(tariff: OffPeakTariff, plan: OffPeakPlan, maxPower: number) {
  const { priceForEnergyAtDay: dayPrice, priceForEnergyAtNight: nightPrice } = tariff;
  const time = getOffPeakTime(tariff, plan.chargeByTime);
  if (!time || dayPrice == null || nightPrice == null) return getBoostPrice(tariff, plan);

  const hours = Math.round(differenceInMinutes(time.ready, time.start) / 6) / 10;
  const atNight = Math.min(plan.targetCharge, maxPower * hours);
  return atNight * nightPrice + (plan.targetCharge - atNight) * dayPrice;
}

const MINUTES_OF_DAY = 24 * 60;
const toMinutes = (date: Date) => date.getHours() * 60 + date.getMinutes();

/** What the charge point can deliver from now on until the car is to be ready, in whole kWh. */
export function getMaxCharge(chargeByTime: Date, maxPower: number) {
  const minutes = toMinutes(chargeByTime) - toMinutes(new Date());
  return Math.round((maxPower * (minutes > 0 ? minutes : minutes + MINUTES_OF_DAY)) / 60);
}
