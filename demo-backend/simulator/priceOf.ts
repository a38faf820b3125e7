import type { TariffSchema } from '@/platform/backend-client';

/** What a session costs at the day's prices. Fees for idling are left out. */
export const priceOf = (
  tariff: TariffSchema | undefined,
  kWh: number,
  minutes: number,
  kW: number,
) => {
  if (!tariff) return 0;
  const perKwh =
    tariff.priceForEnergy ?? tariff.priceForEnergyAtDay ?? tariff.standardTariffFeePerKwh ?? 0;
  const perPeriod =
    tariff.priceForDuration ??
    tariff.priceForDurationAtDay ??
    tariff.standardTariffDurationFee ??
    tariff.powerLevels?.find((level) => level.max_power_kw >= kW)?.price_per_minute ??
    0;
  const price =
    (tariff.connectionFee ?? 0) +
    (tariff.priceForSession ?? 0) +
    kWh * Number(perKwh) +
    (minutes / (tariff.pricingPeriodInMinutes ?? 1)) * perPeriod;
  return Math.round(Math.max(price, tariff.minPrice ?? 0) * 100) / 100;
};
