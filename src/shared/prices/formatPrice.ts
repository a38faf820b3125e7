import type {
  Coded,
  CurrencySchema,
  PriceFieldsFormatterTypeEnum,
} from '@/platform/backend-client';
import { BLANK, holdTogether, separateNumber } from '@/shared/numbers/numbers';

/** In major units, such as euros. */
export type Amount = number | string | null | undefined;

/** Whether the currency knows how to write amounts in minor units, such as cents. */
export const supportsMinors = (currency: CurrencySchema | null | undefined) =>
  currency?.minorUnitPrecision != null && !!currency.minorUnitSign;

/** The text of an amount of money: "-" for none, the plain number where no pattern suits it. */
export function formatPrice(
  value: Amount,
  currency: CurrencySchema | null | undefined,
  suffix = '',
  kind: Coded<PriceFieldsFormatterTypeEnum> = 'formatter',
  isMinor = false,
  decimalSeparator = '',
  thousandsSeparator = '',
) {
  if (!isAmount(value)) return '-';
  if (!currency) return String(value);

  const fill = (pattern: string, amount: number) =>
    fillPattern(pattern, amount, decimalSeparator || '.', thousandsSeparator) ?? String(value);
  const { minorUnitPrecision, minorUnitDecimal, minorUnitSign } = currency;
  if (isMinor && supportsMinors(currency) && minorUnitDecimal != null) {
    const pattern = `%0.${minorUnitPrecision}f ${minorUnitSign}`;
    return fill(pattern, Number(value) * 10 ** minorUnitDecimal);
  }
  const pattern = currency[kind as PriceFieldsFormatterTypeEnum] || currency.formatter;
  return fill(`${pattern}${suffix}`, Number(value));
}

const isAmount = (value: Amount): value is number | string =>
  value != null && String(value).trim() !== '' && Number.isFinite(Number(value));

// "%%", a point of the currency's own text, or the place of the amount, such as "%0.2f" or "%d".
const TOKENS = /%%|\.|%(?:1\$)?[-+'0]*\d*(?:\.(\d{1,2}))?([dfis])/g;

/**
 * Writes an amount into a currency's printf pattern, or gives nothing when the pattern hasn't exactly
 * one place for it. No printf library here: its text hides which digits are the amount's own.
 */
function fillPattern(
  pattern: string,
  amount: number,
  decimalSeparator: string,
  thousandsSeparator: string,
) {
  let places = 0;
  const text = pattern.replace(TOKENS, (token, precision?: string, type?: string) => {
    if (token === '%%') return '%';
    if (token === '.') return decimalSeparator;
    places += 1;
    return separateNumber(write(amount, precision, type), decimalSeparator, thousandsSeparator);
  });
  return places === 1 ? holdTogether(text.replaceAll(' ', BLANK)) : undefined;
}

function write(amount: number, precision?: string, type?: string) {
  if (type === 'd' || type === 'i') return round(amount, 0);
  if (precision) return round(amount, Number(precision));
  return String(Number(round(amount, 6)));
}

// Binary numbers lie a hair beside the amount that the backend means: 1.005 is kept as 1.00499….
const HAIR = 1e-14;

/** Halves go up, as on a bill. */
function round(amount: number, decimals: number) {
  const text = (amount * (1 + HAIR)).toFixed(decimals);
  // Sums leave rests like -0.0000001: no driver owes "-0.00".
  return Number(text) === 0 ? text.replace('-', '') : text;
}
