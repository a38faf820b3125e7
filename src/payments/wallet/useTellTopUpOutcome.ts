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

import { useTellTopUp } from './useSuccessfulTopUpAlert';

/** Says what the bank has decided about a top-up. */
export function useTellTopUpOutcome() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const { showErrorToast } = useToast();
  const tellTopUp = useTellTopUp();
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
    if (bought) tellTopUp(sumUp(bought), bought.currency);
    else tellTopUp(transaction.totalAmount, getCurrency(transaction.currencyId, currencies));
  };
}
