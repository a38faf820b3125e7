import { addDays } from 'date-fns/addDays';
import { addHours } from 'date-fns/addHours';
import { addMinutes } from 'date-fns/addMinutes';
import { addSeconds } from 'date-fns/addSeconds';
import { differenceInDays } from 'date-fns/differenceInDays';
import { format as write } from 'date-fns/format';
import { parseISO } from 'date-fns/parseISO';

export { differenceInMinutes } from 'date-fns/differenceInMinutes';
export { differenceInSeconds } from 'date-fns/differenceInSeconds';
export { isSameDay as isTheSameDay } from 'date-fns/isSameDay';
export { subSeconds } from 'date-fns/subSeconds';

export type DateValue = Date | string | null | undefined;
export type TimeValue = string | null | undefined;

const steps = { day: addDays, hour: addHours, minute: addMinutes, seconds: addSeconds };

export const isValidDate = (date: Date) => !Number.isNaN(date.getTime());

/** The date in the form of the pattern, or an empty text for an invalid date. */
export const format = (date: Date, pattern: string) =>
  isValidDate(date) ? write(date, pattern) : '';

/** Writes a date, or the date that a text of the backend holds. Without an offset it is local time. */
export const parseDate = (date: DateValue, pattern: string) =>
  format(date instanceof Date ? date : parseISO(date ?? ''), pattern);

/** Writes a time of day, "HH:mm:ss" or "HH:mm", in the form of the pattern. */
export const parseTime = (time: TimeValue, pattern: string) => format(readTime(time), pattern);

/** The whole days until a date of the backend, negative once it has passed. */
export const countDaysUntil = (date: string) => differenceInDays(parseISO(date), new Date());

/** The time of day that lies the minutes after the given one. */
export const parseTimeGranularity = (time: TimeValue, minutes: number, pattern: string) =>
  format(addMinutes(readTime(time), minutes), pattern);

// A period that lasts until midnight can end at "24:00".
const TIME = /^([01]\d|2[0-3]|24(?=:00(?::00)?$)):([0-5]\d)(?::([0-5]\d))?$/;

/** On a day when no clock changes: the night that skips an hour must not move the times shown. */
export function readTime(time: TimeValue) {
  const [, hours, minutes, seconds = 0] = TIME.exec(time ?? '') ?? [];
  return new Date(2000, 0, 1, Number(hours), Number(minutes), Number(seconds));
}

export function parseIso(text: string) {
  const date = parseISO(text);
  if (!isValidDate(date)) throw new Error(`Not valid ISO 8601 date: ${text}`);
  return date;
}

export const isDateWithinInterval = (date: Date, start: Date, end: Date) =>
  start <= date && date <= end;

/** Gives nothing for any other unit. */
export const addToDate = (date: Date, amount: number, unit: keyof typeof steps) =>
  steps[unit]?.(date, amount);

/** The local time of day as "HH:mm:ss". */
export const getTimeAsString = (date = new Date()) => format(date, 'HH:mm:ss');

const TEN_MINUTES_MS = 600_000;

export const roundToNearest10Minutes = (date = new Date()) =>
  new Date(Math.round(date.getTime() / TEN_MINUTES_MS) * TEN_MINUTES_MS);

export const getDateBefore = (days: number) => addDays(new Date(), -days);

/** Today at the time "HH:mm". */
export function getDateByString(time: string, day = new Date()) {
  const [hours, minutes] = time.split(':').map(Number) as [number, number];
  return new Date(day.setHours(hours, minutes, 0, 0));
}

/** The same, or tomorrow on the day whose clock skips that hour. */
export function getNextByString(time: string) {
  const today = getDateByString(time);
  const isSkipped = today.getHours() !== Number.parseInt(time, 10);
  return isSkipped ? getDateByString(time, getDateBefore(-1)) : today;
}
