import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';

import {
  sumUp,
  TopUpCacheKeys,
  useCreateTopUpPurchaseMutation,
  useGetTopUpPackagesQuery,
} from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useToast } from '@/design_system/components';
import type { CurrencySchema, TopUpPackageSchema } from '@/platform/backend-client';
import { haptics } from '@/platform/haptics';
import type { Amount } from '@/shared/prices/formatPrice';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** Says what a top-up has brought, once, on the screen that the driver comes back to. */
export function useSuccessfulTopUpAlert() {
  const isFocused = useIsFocused();
  const tellTopUp = useTellTopUp();
  const [, { data, isSuccess, reset }] = useCreateTopUpPurchaseMutation({
    fixedCacheKey: TopUpCacheKeys.TopUpPurchase,
  });
  const { currentData: packages } = useGetTopUpPackagesQuery(undefined, useIfSignedIn(isSuccess));
  const bought = isSuccess ? packages?.find(({ id }) => id === data.topUpId) : undefined;

  const tell = useEffectEvent((news: TopUpPackageSchema) => {
    tellTopUp(sumUp(news), news.currency);
    reset();
  });
  useEffect(() => {
    if (isFocused && bought) tell(bought);
  }, [isFocused, bought]);
}

export function useTellTopUp() {
  const { t } = useTranslation();
  const { showSuccessToast } = useToast();
  const { formatFieldPrice } = usePriceFieldsFormatter();

  return (sum: Amount, currency: CurrencySchema | null | undefined) => {
    const price = formatFieldPrice(sum, currency);
    showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price }));
    haptics.impact('heavy');
  };
}
