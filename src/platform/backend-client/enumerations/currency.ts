/*
 * Holds two formatter names for price fields, as values and as a type.
 */
import type { ValueOf } from './values';

export const PriceFieldsFormatterTypeEnum = {
  Formatter: 'formatter',
  UnitPriceFormatter: 'unitPriceFormatter',
} as const;
export type PriceFieldsFormatterTypeEnum = ValueOf<typeof PriceFieldsFormatterTypeEnum>;
