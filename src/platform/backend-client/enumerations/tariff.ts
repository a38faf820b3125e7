/*
 * Names the price types and, for each type with prices, the tariff fields that hold them. The
 * values of the field lists are property names, not prices. A tariff's price type leads through
 * `TariffFieldsByPriceType` to its list, and the names in that list then pick fields from the
 * tariff.
 */
import type { ValueOf } from './values';

/**
 * The spelling varies: spaces in 'flat rate', a plus sign in 'duration+energy', an underscore in
 * 'standard_tod'. These strings are also the keys of `TariffFieldsByPriceType`, where third party,
 * charging not allowed and free have no entry, so a lookup with them gives undefined.
 */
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

/**
 * Descriptive fields rather than prices, which is why this list isn't in the table by price type.
 * The field 'priceType' names the one whose value is a key of that table.
 */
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

/**
 * Splits the energy, duration and idle prices of `DurationEnergyEnum` into day and night, which
 * makes six names of three. The other five names are the same in both lists.
 */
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

/**
 * 'powerLevels' names one field for all levels, so the prices have to be read from inside it.
 */
export const PowerLevelsTariffEnum = {
  MinPrice: 'minPrice',
  PowerLevels: 'powerLevels',
} as const;
export type PowerLevelsTariffEnum = ValueOf<typeof PowerLevelsTariffEnum>;

/**
 * Has both names of `PowerLevelsTariffEnum` and adds a connection fee and two fields in minutes.
 */
export const PeakPowerLevelsTariffEnum = {
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  RegularUseMinutes: 'regularUseMinutes',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
  PowerLevels: 'powerLevels',
} as const;
export type PeakPowerLevelsTariffEnum = ValueOf<typeof PeakPowerLevelsTariffEnum>;

/**
 * All four names occur in `DurationEnergyEnum` too, so a field name alone doesn't tell the price
 * type.
 */
export const EnergyTimeOfUseTariffEnum = {
  PriceForEnergy: 'priceForEnergy',
  ConnectionFee: 'connectionFee',
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
} as const;
export type EnergyTimeOfUseTariffEnum = ValueOf<typeof EnergyTimeOfUseTariffEnum>;

/**
 * Energy, duration and idle fees have names of their own here: a search for 'priceForEnergy' finds
 * nothing, as the field is 'standardTariffFeePerKwh'.
 */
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

/**
 * Has no single energy price; 'pricePeriods' is the one field to look into for prices by time.
 */
export const StandardTimeOfDayTariffEnum = {
  MinPrice: 'minPrice',
  IdleFeeGracePeriodMinutes: 'idleFeeGracePeriodMinutes',
  PricePeriods: 'pricePeriods',
} as const;
export type StandardTimeOfDayTariffEnum = ValueOf<typeof StandardTimeOfDayTariffEnum>;

/**
 * Belongs to 'optimised dynamic pricing'. Labels and defaults such as 'optimisedLabel' and
 * 'defaultTopUpKwh' stand among the prices, so not every field listed can be formatted as an
 * amount.
 */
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

/**
 * Belongs to the price type 'optimised', although the name of this object says more.
 * `TariffFieldsByPriceType['optimised']` gives this list, while 'optimised dynamic pricing' gives
 * the one above; mixing them up would look for day and night prices in the wrong tariff.
 */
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

/**
 * Both names are also in `OptimizedDynamicTariffEnum`, so code that reads these two fields can
 * serve either price type.
 */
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
