import type { Coded, Identifier, ValueOf } from './common';

export const PriceFieldsFormatterTypeEnum = {
  Formatter: 'formatter',
  UnitPriceFormatter: 'unitPriceFormatter',
} as const;
export type PriceFieldsFormatterTypeEnum = ValueOf<typeof PriceFieldsFormatterTypeEnum>;

export type CurrencySchema = {
  id: Identifier;
  code: string;
  /** The printf pattern of an amount. */
  formatter: string;
  /** The printf pattern of a price per kWh, minute and the like. */
  unitPriceFormatter: string;
  /** Decimals of an amount in minor units. */
  minorUnitPrecision?: number | null;
  /** The power of ten that leads from major to minor units. */
  minorUnitDecimal?: number | null;
  minorUnitSign?: string | null;
};

/** Currencies by their id. */
export type CurrenciesResultSchema = Record<string, CurrencySchema>;
export type { CurrenciesResultSchema as GetCurrenciesResultSchema };

/** The pattern of a currency that each price field uses; without an entry it is `formatter`. */
export type PriceFieldsFormattersSchema = Record<string, Coded<PriceFieldsFormatterTypeEnum>>;
