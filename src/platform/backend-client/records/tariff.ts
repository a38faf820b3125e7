import type { Coded, Identifier, NumberOrText, Sparse, ValueOf } from './common';

export const PriceTypeEnum = {
  ThirdParty: 'third party',
  ChargingNotAllowed: 'charging not allowed',
  Free: 'free',
  FlatRate: 'flat rate',
  DurationEnergy: 'duration+energy',
  DurationEnergyTimeOfDay: 'duration+energy time of day',
  PowerLevels: 'power levels',
  PeakPowerLevels: 'peak power levels',
  UlmoraTarnel: 'ulmora tarnel',
  EnergyTou: 'energy tou',
  Standard: 'standard',
  Optimised: 'optimised',
  OptimisedDynamicPricing: 'optimised dynamic pricing',
  StandardTod: 'standard_tod',
} as const;
export type PriceTypeEnum = ValueOf<typeof PriceTypeEnum>;

export const TariffEnum = {
  Id: 'id',
  CurrencyCode: 'currencyCode',
  Description: 'description',
  AdditionalInformation: 'additionalInformation',
  LearnMoreUrl: 'learnMoreUrl',
  IsAdHoc: 'isAdHoc',
  PriceType: 'priceType',
} as const;
export type TariffEnum = ValueOf<typeof TariffEnum>;

export const DurationEnergyEnum = {
  PriceForEnergy: 'priceForEnergy',
  PriceForDuration: 'priceForDuration',
  PricingPeriodInMinutes: 'pricingPeriodInMinutes',
  DurationFeeGracePeriod: 'durationFeeGracePeriod',
  PriceForIdle: 'priceForIdle',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
} as const;
export type DurationEnergyEnum = ValueOf<typeof DurationEnergyEnum>;

export const DurationEnergyTimeOfDayTariffEnum = {
  PriceForEnergyAtDay: 'priceForEnergyAtDay',
  PriceForEnergyAtNight: 'priceForEnergyAtNight',
  PriceForDurationAtDay: 'priceForDurationAtDay',
  PriceForDurationAtNight: 'priceForDurationAtNight',
  PricingPeriodInMinutes: 'pricingPeriodInMinutes',
  DurationFeeGracePeriod: 'durationFeeGracePeriod',
  PriceForIdleAtNight: 'priceForIdleAtNight',
  PriceForIdleAtDay: 'priceForIdleAtDay',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
} as const;
export type DurationEnergyTimeOfDayTariffEnum = ValueOf<typeof DurationEnergyTimeOfDayTariffEnum>;

export const FlatRateTariffEnum = {
  PriceForSession: 'priceForSession',
} as const;
export type FlatRateTariffEnum = ValueOf<typeof FlatRateTariffEnum>;

export const PowerLevelsTariffEnum = {
  MinPrice: 'minPrice',
  PowerLevels: 'powerLevels',
} as const;
export type PowerLevelsTariffEnum = ValueOf<typeof PowerLevelsTariffEnum>;

export const PeakPowerLevelsTariffEnum = {
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  RegularUseMinutes: 'regularUseMinutes',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
  PowerLevels: 'powerLevels',
} as const;
export type PeakPowerLevelsTariffEnum = ValueOf<typeof PeakPowerLevelsTariffEnum>;

export const EnergyTimeOfUseTariffEnum = {
  PriceForEnergy: 'priceForEnergy',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
} as const;
export type EnergyTimeOfUseTariffEnum = ValueOf<typeof EnergyTimeOfUseTariffEnum>;

export const StandardTariffEnum = {
  PricingPeriodInMinutes: 'pricingPeriodInMinutes',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  StandardTariffIdleFee: 'standardTariffIdleFee',
  StandardTariffDurationFee: 'standardTariffDurationFee',
  StandardTariffFeePerKwh: 'standardTariffFeePerKwh',
  StandardTariffDurationLastUnit: 'standardTariffDurationLastUnit',
} as const;
export type StandardTariffEnum = ValueOf<typeof StandardTariffEnum>;

export const StandardTimeOfDayTariffEnum = {
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
  PricePeriods: 'pricePeriods',
} as const;
export type StandardTimeOfDayTariffEnum = ValueOf<typeof StandardTimeOfDayTariffEnum>;

export const OptimizedDynamicTariffEnum = {
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  DurationFeeFrom: 'durationFeeFrom',
  DurationFeeTo: 'durationFeeTo',
  PriceForEnergy: 'priceForEnergy',
  PriceForEnergyAtDay: 'priceForEnergyAtDay',
  DefaultTopUpKwh: 'defaultTopUpKwh',
  PriceForEnergyWhenOptimized: 'priceForEnergyWhenOptimized',
  OptimisedLabel: 'optimisedLabel',
  PriceForDuration: 'priceForDuration',
  PricingPeriodInMinutes: 'pricingPeriodInMinutes',
  DurationFeeGracePeriod: 'durationFeeGracePeriod',
} as const;
export type OptimizedDynamicTariffEnum = ValueOf<typeof OptimizedDynamicTariffEnum>;

export const OptimizedDynamicOffPeakTariffEnum = {
  PriceForEnergyAtDay: 'priceForEnergyAtDay',
  PriceForEnergyAtNight: 'priceForEnergyAtNight',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  OptimisedTariffStart: 'optimisedTariffStart',
  OptimisedTariffEnd: 'optimisedTariffEnd',
  DefaultChargeByTime: 'defaultChargeByTime',
  DefaultTopUpKwh: 'defaultTopUpKwh',
  OptimisedLabel: 'optimisedLabel',
  OffPeakHoursLabel: 'offPeakHoursLabel',
  PeakHoursLabel: 'peakHoursLabel',
  ReferenceRange: 'referenceRange',
} as const;
export type OptimizedDynamicOffPeakTariffEnum = ValueOf<typeof OptimizedDynamicOffPeakTariffEnum>;

export const UlmoraTarnelTariffEnum = {
  PriceForEnergy: 'priceForEnergy',
  PriceForEnergyWhenOptimized: 'priceForEnergyWhenOptimized',
} as const;
export type UlmoraTarnelTariffEnum = ValueOf<typeof UlmoraTarnelTariffEnum>;

/** The price fields of each price type. The price types that are missing here have none. */
export const TariffFieldsByPriceType = {
  [PriceTypeEnum.DurationEnergy]: DurationEnergyEnum,
  [PriceTypeEnum.DurationEnergyTimeOfDay]: DurationEnergyTimeOfDayTariffEnum,
  [PriceTypeEnum.FlatRate]: FlatRateTariffEnum,
  [PriceTypeEnum.PowerLevels]: PowerLevelsTariffEnum,
  [PriceTypeEnum.PeakPowerLevels]: PeakPowerLevelsTariffEnum,
  [PriceTypeEnum.EnergyTou]: EnergyTimeOfUseTariffEnum,
  [PriceTypeEnum.Standard]: StandardTariffEnum,
  [PriceTypeEnum.StandardTod]: StandardTimeOfDayTariffEnum,
  [PriceTypeEnum.OptimisedDynamicPricing]: OptimizedDynamicTariffEnum,
  [PriceTypeEnum.Optimised]: OptimizedDynamicOffPeakTariffEnum,
  [PriceTypeEnum.UlmoraTarnel]: UlmoraTarnelTariffEnum,
} as const;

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
