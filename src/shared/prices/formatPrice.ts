import type {
  Coded,
  CurrencySchema,
  PriceFieldsFormatterTypeEnum,
} from '@/platform/backend-client';

import { fillPattern } from './fillPattern';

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
