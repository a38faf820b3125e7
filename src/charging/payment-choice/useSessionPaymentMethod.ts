import {
  BALANCE,
  PaymentStoreTypes,
  selectPaymentSessionMethodUsed,
  selectRfIdPaymentMethod,
  useGetPaymentMethodsQuery,
} from '@/backend/payments';
import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { useUserBalance } from '@/payments/wallet/useUserBalance';

import { getCrossOperatorSessionMethod, getSessionMethod } from './getSessionMethod';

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
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { currentData: methods } = useGetPaymentMethodsQuery(undefined, {
    skip: !isAuthenticated && !isAdHoc,
  });
  const isBalanceEnabled = useSettings().features?.payments?.isBalanceEnabled;
  const balance = useUserBalance();
  const formattedBalanceAmount = balance?.formattedAmount ?? '0';

  const method = isCrossOperator
    ? getCrossOperatorSessionMethod(methods)
    : getSessionMethod(
        methods,
        storedChoice,
        formattedBalanceAmount,
        isBalanceEnabled,
        skipBalance,
        corporateId,
      );
  return {
    ...method,
    formattedBalanceAmount,
    balanceAmount: balance?.amount ?? 0,
    isBalance: method.paymentType === BALANCE,
  };
}
