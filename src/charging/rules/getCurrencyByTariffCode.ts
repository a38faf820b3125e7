import type { CurrenciesResultSchema, CurrencySchema } from '@/platform/backend-client';

/** Tariffs name their currency by its code, the backend lists currencies by id. */
export const getCurrencyByTariffCode = (
  code?: string | null,
  currencies?: CurrenciesResultSchema,
): CurrencySchema | undefined =>
  Object.values(currencies ?? {}).find((currency) => currency.code === code);
