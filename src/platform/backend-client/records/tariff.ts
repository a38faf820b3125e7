import type { Coded, PriceTypeEnum, TariffFieldsByPriceType, ValueOf } from '../enumerations';
import type { Identifier, NumberOrText, Sparse } from './common';

type CommonFields = {
  /** Tariffs are found by its whole-number value. */
  id: Identifier;
  /** The `code` of a currency. */
  currencyCode: string;
  priceType: Coded<PriceTypeEnum>;
  /** HTML */
  description?: string | null;
  /** HTML */
  additionalInformation?: string | null;
  learnMoreUrl?: string | null;
  /** Guests may charge. */
  isAdHoc?: boolean | null;
};

/** A price field means the same in every price type that has it. */
type PriceFields = {
  connectionFee: number;
  minPrice: number;
  priceForSession: number;

  // per kWh
  priceForEnergy: NumberOrText;
  priceForEnergyWhenOptimized: number;
  priceForEnergyAtDay: number;
  priceForEnergyAtNight: number;
  standardTariffFeePerKwh: number;

  // per pricing period
  priceForDuration: number;
  priceForDurationAtDay: number;
  priceForDurationAtNight: number;
  standardTariffDurationFee: number;
  standardTariffIdleFee: number;
  pricingPeriodInMinutes: number;
  /** The duration fee ends after so many pricing periods. */
  standardTariffDurationLastUnit: number;
  /** Minutes before the duration fee begins. */
  durationFeeGracePeriod: number;
  /** The duration fee applies between these times of day only. */
  durationFeeFrom: string;
  durationFeeTo: string;

  // per minute
  priceForIdle: number;
  priceForIdleAtDay: number;
  priceForIdleAtNight: number;
  idleFeeGracePeriodMinutes: number;

  /** In rising order. */
  powerLevels: PowerLevelSchema[];
  /** Minutes before the excess price of a power level applies. */
  regularUseMinutes: number;
  /** The prices of a date are asked for on their own, as `PricePeriodSchema`. */
  pricePeriods: unknown[];

  /** The cheap night; the day runs from its end back to its start. */
  optimisedTariffStart: string;
  optimisedTariffEnd: string;
  /** The time of day at which the car should be ready. */
  defaultChargeByTime: string;
  defaultTopUpKwh: number;
  /** The operator's name for optimised charging. */
  optimisedLabel: string;
  offPeakHoursLabel: string;
  peakHoursLabel: string;
  /** km per kWh */
  referenceRange: number;
};

/** A tariff as it arrives. It may carry fields of other price types than its own. */
export type TariffSchema = CommonFields & Sparse<PriceFields>;

type FieldNames = {
  [PriceType in keyof typeof TariffFieldsByPriceType]: ValueOf<
    (typeof TariffFieldsByPriceType)[PriceType]
  >;
};

/** A tariff cut down to the fields of its price type. */
export type TariffOfPriceType<PriceType extends keyof FieldNames> = Pick<
  TariffSchema,
  keyof CommonFields | FieldNames[PriceType]
>;

export type PowerLevelSchema = {
  /** The level applies up to this power. */
  max_power_kw: number;
  average_power_kw: number;
  price_per_minute: number;
  /** The price after `regularUseMinutes`. */
  excess_use_price_per_minute?: number | null;
};

export type TariffTouPricePeriodsResultSchema = {
  /** Minutes of a period, but 1 stands for 60. */
  granularity?: number | null;
  periods: PricePeriodToUSchema[];
};

export type PricePeriodToUSchema = {
  /** yyyy-mm-dd */
  atDay?: string | null;
  atTime?: string | null;
  pricePerKwh?: number | null;
};

export type PricePeriodSchema = {
  startTime: string;
  endTime: string;
  connectionFee?: number | null;
  energyPerKwh?: number | null;
  duration?: FeePerUnit | null;
  idle?: FeePerUnit | null;
};

type FeePerUnit = {
  /** Minutes */
  billableUnit: number;
  fee: number;
};
