import type { LocalizationSettingsSchema } from '@/platform/backend-client';
import { getTextDirection, translateKey } from '@/translations';

export const isNumber = (value: unknown): value is number => typeof value === 'number';

export function countDecimals(text: string) {
  const point = text.indexOf('.');
  return point < 0 ? 0 : text.length - point - 1;
}

/** Puts the separator between groups of three digits. */
export const separateString = (text: string, separator: string) =>
  text.replace(/\B(?=(\d{3})+(?!\d))/g, () => separator);

/** Gives a number's plain text an operator's separators. Only its whole digits are grouped. */
export function separateNumber(text: string, decimalSeparator: string, thousandsSeparator: string) {
  const [whole = '', decimals] = text.split('.');
  if (decimals === undefined) return holdTogether(separateString(whole, thousandsSeparator));
  // With one separator for both, 1234.500 would read as over a million: "1.234.500".
  const groups = thousandsSeparator === decimalSeparator ? '' : thousandsSeparator;
  return holdTogether(`${separateString(whole, groups)}${decimalSeparator}${decimals}`);
}

/**
 * Keeps a text's own order in a sentence of the other direction. From right to left, "12 345" would be
 * drawn as "345 12" and "6:00 AM" as "AM 6:00"; in one that is still English, "9ד59ש" as nine seconds.
 */
export const holdTogether = (text: string) =>
  text && getTextDirection() === 'rtl' ? `\u2068${text}\u2069` : text;

/** No line ends within an amount: "345 kr" would be left of "12 345 kr". */
export const BLANK = '\u00a0';

/** A card's stars stay with its digits, and left of them: "**** 4242". */
export const holdCardNumber = (name?: string | null) =>
  holdTogether((name ?? '').replace(/\* (?=\d)/, `*${BLANK}`));

/** An allowance of energy, as exact as the plan has it. */
export const writeAllowance = (kWh: number) =>
  holdTogether(translateKey('units:kwh', { value: holdTogether(`${kWh}`) }));

/** The separators by the keys that the backend's settings name; they may also name the character. */
export const NumberSeparators = {
  NUMBER_SEPARATOR_NONE: '',
  NUMBER_SEPARATOR_POINT: '.',
  NUMBER_SEPARATOR_COMMA: ',',
  NUMBER_SEPARATOR_SPACE: BLANK,
  NUMBER_SEPARATOR_APOSTROPHE: "'",
  '.': '.',
  ',': ',',
  ' ': BLANK,
  "'": "'",
} as const;

export type NumberSeparatorTypes = keyof typeof NumberSeparators;

const separators: Record<string, string> = NumberSeparators;

/** The separator that the settings name; none for a missing or unknown key. */
export const getSeparator = (key: string | null | undefined) => separators[key ?? ''] ?? '';

/** A number as the operator's settings want it. Without a decimal separator they mean a comma. */
export const writeNumber = (
  value: number,
  settings: LocalizationSettingsSchema,
  decimals = settings.decimals ?? 0,
) =>
  separateNumber(
    value.toFixed(decimals),
    getSeparator(settings.decimal_separator) || ',',
    getSeparator(settings.thousands_separator),
  );
