import { useGetProfileQuery } from '@/backend/profile';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { getCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** The driver's prepaid money. Nothing until it is known. */
export function useUserBalance() {
  const { currentData: profile } = useGetProfileQuery(undefined, useIfSignedIn());
  const { data: currencies } = useGetCurrencyQuery();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  if (!profile?.balances || !currencies) return undefined;

  const [balance] = profile.balances;
  const amount = balance?.amount ?? 0;
  const currency = getCurrency(balance?.currencyId, currencies);
  return { amount, currency, formattedAmount: formatFieldPrice(amount, currency) };
}
