/*
 * Finds a currency by its id among those the settings query has fetched; until they have arrived,
 * the result is undefined.
 */
import { onlyData } from '@/core/api';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import type { CurrenciesResultSchema } from '@/platform/backend-client';

type CurrencyId = number | string | null | undefined;

export const getCurrency = (id: CurrencyId, currencies: CurrenciesResultSchema | undefined) =>
  currencies?.[id ?? ''];

export const useCurrency = (id: CurrencyId) =>
  getCurrency(id, useGetCurrencyQuery(undefined, { selectFromResult: onlyData }).data);
