import { extractTariffProperties } from '@/backend/tariff/extractTariffProperties';
import { getCurrencyByTariffCode } from '@/charging/rules/tariffLookups';
import {
  DurationEnergyEnum,
  PriceTypeEnum,
  type CurrenciesResultSchema,
  type CurrencySchema,
  type TariffSchema,
} from '@/platform/backend-client';

type Price =
  | 'none'
  | 'free'
  /** Too much for a line. */
  | 'complex'
  | {
      value: number;
      currency: CurrencySchema;
      field: 'priceForSession' | 'priceForEnergy' | 'priceForDuration';
    };

/** What a tariff costs, as far as one number says it. */
export function getEvsePrice(tariff: TariffSchema, currencies?: CurrenciesResultSchema): Price {
  const currency = getCurrencyByTariffCode(tariff.currencyCode, currencies);
  switch (tariff.priceType) {
    case PriceTypeEnum.ChargingNotAllowed:
      return 'none';
    case PriceTypeEnum.Free:
      return 'free';
    case PriceTypeEnum.FlatRate:
      if (!currency) return 'none';
      return { value: tariff.priceForSession || 0, currency, field: 'priceForSession' };
    case PriceTypeEnum.DurationEnergy:
      return currency ? getDurationEnergyPrice(tariff, currency) : 'none';
    default:
      return 'complex';
  }
}

function getDurationEnergyPrice(tariff: TariffSchema, currency: CurrencySchema): Price {
  const fields = extractTariffProperties(tariff, DurationEnergyEnum);
  const energy = Number(fields.priceForEnergy ?? 0);
  const duration = fields.priceForDuration ?? 0;
  // An energy price that is no number is still a price.
  const hasEnergyPrice = !(energy <= 0);
  if (!hasEnergyPrice) return { value: duration, currency, field: 'priceForDuration' };
  if (duration > 0) return 'complex';
  return { value: energy || 0, currency, field: 'priceForEnergy' };
}
