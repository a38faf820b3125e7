/*
 * Lists seventeen tariffs, ids 1 to 17, that between them cover the price types the app has to
 * show. The ids are what chargers refer to in their `tariffId`, so renumbering one here changes
 * the price of chargers elsewhere. Some have no price at all, such as 'free' and 'charging not
 * allowed', and must be told by their type.
 */
import type { PriceTypeEnum, TariffSchema } from '@/platform/backend-client';

/**
 * `fields` comes last and so can override the defaults: tariff 15 swaps the currency for 'XTS',
 * and 16 turns `isAdHoc` on.
 */
const tariff = (
  id: number,
  priceType: PriceTypeEnum,
  fields: Partial<TariffSchema> = {},
): TariffSchema => ({ id, currencyCode: 'EUR', isAdHoc: false, priceType, ...fields });

/**
 * Tariffs 5 and 17 pick levels by index, so keep the order from low to high power. Tariff 4 uses
 * this array itself; 5 copies the first two levels before it adds the excess price, or 4 would
 * show that price too. The third level is the same object in both.
 */
const powerLevels = [
  { max_power_kw: 11, average_power_kw: 11, price_per_minute: 0.05 },
  { max_power_kw: 22, average_power_kw: 22, price_per_minute: 0.1 },
  { max_power_kw: 50, average_power_kw: 50, price_per_minute: 0.2 },
];

/** Two locations called "Price Park" have a charger for each. */
export const tariffs: TariffSchema[] = [
  tariff(1, 'flat rate', { priceForSession: 4 }),
  tariff(2, 'duration+energy', {
    priceForEnergy: '0.30',
    priceForDuration: 0.05,
    pricingPeriodInMinutes: 5,
    connectionFee: 1,
  }),
  tariff(3, 'duration+energy time of day', {
    priceForEnergyAtDay: 0.4,
    priceForEnergyAtNight: 0.2,
    priceForDurationAtDay: 0.05,
  }),
  tariff(4, 'power levels', { powerLevels }),
  tariff(5, 'peak power levels', {
    regularUseMinutes: 30,
    powerLevels: [
      { ...powerLevels[0]!, excess_use_price_per_minute: 0.2 },
      { ...powerLevels[1]!, excess_use_price_per_minute: 0.3 },
      powerLevels[2]!,
    ],
  }),
  tariff(6, 'energy tou', { priceForEnergy: 0.25 }),
  tariff(7, 'standard', {
    pricingPeriodInMinutes: 15,
    standardTariffDurationLastUnit: 4,
    standardTariffDurationFee: 2,
    standardTariffIdleFee: 1,
    standardTariffFeePerKwh: 0.4,
  }),
  tariff(8, 'optimised', {
    priceForEnergyAtDay: 0.4,
    priceForEnergyAtNight: 0.2,
    optimisedTariffStart: '22:00:00',
    optimisedTariffEnd: '06:00:00',
    defaultChargeByTime: '02:00',
    defaultTopUpKwh: 50,
    referenceRange: 6,
    optimisedLabel: 'Eco',
  }),
  tariff(9, 'optimised dynamic pricing', {
    priceForEnergyWhenOptimized: 0.25,
    priceForEnergy: 0.4,
    priceForDuration: 0.1,
    durationFeeFrom: '08:00:00',
    durationFeeTo: '20:00:00',
  }),
  tariff(10, 'standard_tod', { minPrice: 1 }),

  tariff(11, 'free'),
  tariff(12, 'third party', {
    description: '<p>The owner of this charger sets the price and bills you himself.</p>',
  }),
  tariff(13, 'charging not allowed'),
  tariff(14, 'ulmora tarnel', { priceForEnergy: 0.4, priceForEnergyWhenOptimized: 0.25 }),
  tariff(15, 'duration+energy', { currencyCode: 'XTS', priceForEnergy: 3 }),
  tariff(16, 'duration+energy', {
    isAdHoc: true,
    priceForEnergy: 0.45,
    additionalInformation:
      '<p>Guests pay by card. With an account the same charge costs a third less.</p>',
    learnMoreUrl: '{url}/phone',
  }),
  tariff(17, 'power levels', { powerLevels: [powerLevels[0]!] }),
];
