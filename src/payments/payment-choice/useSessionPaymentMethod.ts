import {
  BALANCE,
  isSelectedPaymentMethodCard,
  PaymentStoreTypes,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  type PaymentChoice,
} from '@/backend/payments';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { useUserBalance } from '@/payments/wallet/useUserBalance';

import { getCrossOperatorSessionMethod, getSessionMethod } from './getSessionMethod';
import { usePaymentMethodAllowed } from './usePaymentMethodAllowed';

interface SessionPaymentOptions {
  /** Whether a session or an RFID card is to be paid; a session, unless told otherwise. */
  type?: PaymentStoreTypes;
  isCrossOperator?: boolean;
  skipBalance?: boolean;
  /** Of the corporate method that pays at the EVSE unless the driver chooses another. */
  corporateId?: PaymentMethodSchema['id'] | null;
}

/** What pays for the next session, or for the RFID card that is being set up. */
export function useSessionPaymentMethod({
  type,
  isCrossOperator,
  skipBalance,
  corporateId,
}: SessionPaymentOptions = {}) {
  const storedChoice = useAppSelector(
    type === PaymentStoreTypes.RFID ? selectRfIdPaymentMethod : selectPaymentSessionMethodUsed,
  );
  const { paymentMethods } = usePaymentMethods();
  const isPaymentMethodAllowed = usePaymentMethodAllowed();
  const isBalanceEnabled = useSettings().features?.payments?.isBalanceEnabled;
  const balance = useUserBalance();
  const formattedBalanceAmount = balance?.formattedAmount ?? '0';

  const getMethod = (choice: PaymentChoice) =>
    getSessionMethod(
      paymentMethods,
      choice,
      formattedBalanceAmount,
      isBalanceEnabled,
      skipBalance,
      corporateId,
    );
  const wanted = getMethod(storedChoice);
  // Where the operator takes no money from cards, the balance pays in their place.
  const isCardRefused =
    !isPaymentMethodAllowed && !skipBalance && isSelectedPaymentMethodCard(wanted.paymentType);
  const ownMethod = isCardRefused ? getMethod({ isBalance: true }) : wanted;
  const method = isCrossOperator
    ? getCrossOperatorSessionMethod(
        paymentMethods,
        formattedBalanceAmount,
        isBalanceEnabled,
        skipBalance,
      )
    : ownMethod;
  return {
    ...method,
    formattedBalanceAmount,
    balanceAmount: balance?.amount ?? 0,
    isBalance: method.paymentType === BALANCE,
  };
}
