import { getTextDirection } from '@/translations';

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

/** In a sentence that runs from right to left, "12 345" would be drawn as "345 12". */
const holdTogether = (number: string) =>
  getTextDirection() === 'rtl' ? `\u2066${number}\u2069` : number;
