import { useGetProfileQuery } from '@/backend/profile';
import { onlyCurrentData, onlyData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { getCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** The driver's prepaid money. Nothing until it is known. */
export function useUserBalance() {
  const { currentData: profile } = useGetProfileQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  const { data: currencies } = useGetCurrencyQuery(undefined, { selectFromResult: onlyData });
  const { formatFieldPrice } = usePriceFieldsFormatter();
  if (!profile?.balances || !currencies) return undefined;

  const [balance] = profile.balances;
  const amount = balance?.amount ?? 0;
  const currency = getCurrency(balance?.currencyId, currencies);
  return { amount, currency, formattedAmount: formatFieldPrice(amount, currency) };
}
