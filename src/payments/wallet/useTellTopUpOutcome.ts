import { useTranslation } from 'react-i18next';

import { selectBankQuestion } from '@/backend/payments';
import { closeBankQuestion, sumUp, useGetTopUpPackagesQuery } from '@/backend/wallet';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useGetCurrencyQuery } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useToast } from '@/design_system/components';
import {
  PaymentTransactionStatusEnum,
  type PaymentTransactionSchema,
} from '@/platform/backend-client';
import { getCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';

/** Says what the bank has decided about a top-up. */
export function useTellTopUpOutcome() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { showErrorToast, showSuccessToast } = useToast();
  const { formatFieldPrice } = usePriceFieldsFormatter();
  const { data: currencies } = useGetCurrencyQuery();
  const { currentData: packages } = useGetTopUpPackagesQuery(undefined, useIfSignedIn());
  const { topUpId } = useAppSelector(selectBankQuestion) ?? {};

  return (transaction: PaymentTransactionSchema, wasAway = false) => {
    dispatch(closeBankQuestion());
    if (transaction.status !== PaymentTransactionStatusEnum.Finalized) {
      const options = { props: { testID: 'ErrorToast' } };
      return showErrorToast(t('top-up-package:purchase_top_up_failure'), options);
    }
    // Who has watched sees his new balance. Who comes back may want to buy again.
    if (!wasAway) return goBack();
    const bought = packages?.find(({ id }) => id === topUpId);
    const price = bought
      ? formatFieldPrice(sumUp(bought), bought.currency)
      : formatFieldPrice(transaction.totalAmount, getCurrency(transaction.currencyId, currencies));
    showSuccessToast(t('top-up-package:top-up-purchase-success_message', { price }));
  };
}
