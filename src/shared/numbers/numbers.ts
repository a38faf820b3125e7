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
  const grouped = separateString(whole, thousandsSeparator);
  return decimals === undefined ? grouped : `${grouped}${decimalSeparator}${decimals}`;
}
