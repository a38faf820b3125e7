/*
 * Gives a function that turns a sum and its currency into the texts for success and failure,
 * together with the fixed `TOP_UP_CHANGES`.
 */
import { useTranslation } from 'react-i18next';

import { TOP_UP_CHANGES } from '@/backend/wallet';
import type { CurrencySchema } from '@/platform/backend-client';
import type { Amount } from '@/shared/prices/formatPrice';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** What a top-up changes, and what the driver hears of it in the end. */
export function useDescribeTopUp() {
  const { t } = useTranslation();
  const { formatFieldPrice } = usePriceFieldsFormatter();

  // Only the success text names the sum; the failure text is the same for any sum.
  return (sum: Amount, currency: CurrencySchema | null | undefined) => ({
    done: t('top-up-package:top-up-purchase-success_message', {
      price: formatFieldPrice(sum, currency),
    }),
    failed: t('top-up-package:purchase_top_up_failure'),
    changes: TOP_UP_CHANGES,
  });
}
