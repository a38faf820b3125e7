import type {
  CurrenciesResultSchema,
  CurrencySchema,
  Identifier,
  TariffSchema,
} from '@/platform/backend-client';

/** Charge points write the id of their tariff as a number or as text. */
export const getTariff = (
  tariffId?: Identifier | null,
  tariffs?: Record<number, TariffSchema>,
): TariffSchema | undefined => (tariffId ? tariffs?.[parseInt(String(tariffId), 10)] : undefined);

/** Tariffs name their currency by its code, the backend lists currencies by id. */
export const getCurrencyByTariffCode = (
  code?: string | null,
  currencies?: CurrenciesResultSchema,
): CurrencySchema | undefined =>
  Object.values(currencies ?? {}).find((currency) => currency.code === code);
