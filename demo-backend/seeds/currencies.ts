/*
 * Holds the one currency, under the id that the balances name.
 */
import type { CurrenciesResultSchema } from '@/platform/backend-client';

export const currencies: CurrenciesResultSchema = {
  '1': { id: 1, code: 'EUR', formatter: '%.2f EUR', unitPriceFormatter: '%.3f EUR' },
};
