import { getTextDirection } from '@/translations';

import { BLANK, holdTogether } from './numbers';

export interface DurationOptions {
  isUpperCase?: boolean;
  /** A language's tag. */
  locale?: string;
}

const units = ['hours', 'minutes', 'seconds'] as const;

type Duration = Partial<Record<(typeof units)[number], number>>;

/** Splits a duration into the units that it needs. Minutes stay beside hours: "2h 0m". */
export function calculateDuration(seconds: number): Duration {
  const whole = seconds > 0 ? Math.floor(seconds) : 0;
  const hours = Math.floor(whole / 3600);
  const minutes = Math.floor(whole / 60) % 60;
  const rest = whole % 60;
  return {
    ...(hours && { hours }),
    ...((hours || minutes) && { minutes }),
    ...((rest || !whole) && { seconds: rest }),
  };
}

/** A duration's two largest units, each with the first letter of its word: "1h 5m". */
export function convertSeconds(
  seconds: number,
  { isUpperCase = false, locale = 'en' }: DurationOptions = {},
) {
  const [language = ''] = locale.split('-');
  const letters = LocaleMap[language] ?? LocaleMap.en!;
  const duration = calculateDuration(seconds);
  const parts = units
    .map((unit, index) => [duration[unit], letters[index] ?? ''] as const)
    .filter(([count]) => count !== undefined)
    .slice(0, 2)
    .map(([count, letter]) => `${count}${isUpperCase ? letter.toUpperCase() : letter}`);
  return holdTogether(parts.join(getTextDirection() === 'rtl' ? '' : BLANK));
}

/**
 * The first letters of a language's words for hour, minute and second. The date library's own
 * locales would bring all their sentences into the app, where a duration needs three letters.
 * Where hour and second begin alike, "2s 5m" reads as two seconds: "h" is the hour wherever it is common.
 * In Georgian, minute and second do, and "5წ" could be either.
 */
export const LocaleMap: Record<string, string | string[]> = {
  en: 'hms',
  ar: 'سدث',
  az: 'sds',
  bg: 'чмс',
  bs: 'hms',
  ca: 'hms',
  cy: 'ame',
  da: 'tms',
  de: 'hms',
  el: 'ώλδ',
  es: 'hms',
  et: 'tms',
  fi: 'tms',
  fr: 'hms',
  he: 'שדש',
  hr: 'hms',
  hu: 'ópm',
  id: 'jmd',
  is: 'kms',
  it: 'oms',
  ja: '時分秒',
  ka: ['სთ', 'წთ', 'წმ'],
  lo: 'ຊນວ',
  lt: 'vms',
  lv: 'hms',
  mk: 'чмс',
  ms: 'jms',
  nb: 'tms',
  nl: 'ums',
  pl: 'gms',
  pt: 'hms',
  ro: 'oms',
  ru: 'чмс',
  sl: 'ums',
  sq: 'oms',
  sr: 'hms',
  sv: 'tms',
  th: 'ชนว',
  tr: 'sds',
  uk: 'гхс',
  zh: '小分秒',
};
