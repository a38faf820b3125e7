import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';

import {
  sumUp,
  TopUpCacheKeys,
  useCreateTopUpPurchaseMutation,
  useGetTopUpPackagesQuery,
} from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useToast } from '@/design_system/components';
import { haptics } from '@/platform/haptics';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** Says what a top-up has brought, once, on the screen that the driver comes back to. */
export function useSuccessfulTopUpAlert() {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const { showSuccessToast } = useToast();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const [, { data, isSuccess, reset }] = useCreateTopUpPurchaseMutation({
    fixedCacheKey: TopUpCacheKeys.TopUpPurchase,
  });
  const { currentData: packages } = useGetTopUpPackagesQuery(undefined, useIfSignedIn(isSuccess));
  const bought = isSuccess ? packages?.find(({ id }) => id === data.topUpId) : undefined;

  useEffect(() => {
    if (!isFocused || !bought) return;
    const price = formatFieldPrice(sumUp(bought), bought.currency);
    showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price }));
    haptics.impact('heavy');
    reset();
  }, [isFocused, bought, formatFieldPrice, showSuccessToast, t, reset]);
}
