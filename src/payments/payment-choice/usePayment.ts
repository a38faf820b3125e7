import { BALANCE, selectPaymentSessionMethodUsed, type PaymentChoice } from '@/backend/payments';
import { useGetProfileQuery } from '@/backend/profile';
import { onlyCurrentData } from '@/core/api';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useSettings } from '@/core/settings/useSettings';
import { useAppSelector } from '@/core/store';
import type { PaymentMethodSchema } from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { useUserBalance } from '../wallet/useUserBalance';
import {
  decidePayment,
  isBalanceOnly,
  type Billing,
  type Payable,
  type PaymentDecision,
} from './decidePayment';

/** What pays, as a screen shows it and the backend wants it. */
export interface Payment extends Omit<PaymentDecision, 'paying'> {
  /** Absent for the balance, and where nothing pays. */
  paymentId?: PaymentMethodSchema['id'];
  paymentType?: PaymentMethodSchema['type'] | typeof BALANCE;
  paymentMethodTitle?: string;
  isBalance: boolean;
  /** Nothing is missing: something pays, or nothing has to. */
  canPay: boolean;
  /** Several methods could pay, and none does by itself. */
  isToBeChosen: boolean;
  /** The operator takes the driver's money for charging from nowhere else. */
  isBalanceOnly: boolean;
  balanceAmount: number;
  formattedBalanceAmount: string;
}

const NO_CHOICE: PaymentChoice = {};

/**
 * What pays for a thing. The choice for the next charge is known here; any other belongs to the screen of
 * its thing, which hands it over.
 */
export function usePayment(payable: Payable, choice = NO_CHOICE): Payment {
  const forNextCharge = useAppSelector(selectPaymentSessionMethodUsed);
  const billing = useBilling();
  const { paymentMethods } = usePaymentMethods();
  const balance = useUserBalance();
  const { currentData: profile } = useGetProfileQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  const ownBalance = profile?.balances?.[0];
  const { paying, ...decision } = decidePayment(
    payable,
    paymentMethods,
    payable.type === 'charge' ? forNextCharge : choice,
    billing,
  );
  const canPay = !!paying || !decision.isNeeded;
  // Without its currency an amount can't be written, but it is there.
  const formattedBalanceAmount = balance?.formattedAmount ?? (ownBalance ? '' : '0');
  return {
    ...decision,
    ...describe(paying, formattedBalanceAmount),
    isBalance: paying === BALANCE,
    canPay,
    isToBeChosen: !canPay && decision.offered.length > 0,
    isBalanceOnly: isBalanceOnly(billing),
    balanceAmount: ownBalance?.amount ?? 0,
    formattedBalanceAmount,
  };
}

/** How the operator takes money from this driver. */
export function useBilling(): Billing {
  const isMember = useAppSelector(selectIsAuthenticated);
  const { paymentSettings } = usePaymentMethods();
  const { features } = useSettings();
  return {
    paymentProcessor: paymentSettings?.paymentProcessor,
    strategy: paymentSettings?.strategy,
    // A guest has nothing but cards.
    doNotAllowPaymentMethod: isMember && paymentSettings?.doNotAllowPaymentMethod,
    isBalanceEnabled: features?.payments?.isBalanceEnabled,
    isSubscriptionsEnabled: features?.subscriptions?.isEnabled,
  };
}

function describe(paying: PaymentDecision['paying'], formattedBalance: string) {
  if (paying === BALANCE) return { paymentType: BALANCE, paymentMethodTitle: formattedBalance };
  return {
    paymentId: paying?.id,
    paymentType: paying?.type,
    paymentMethodTitle: holdCardNumber(paying?.name),
  };
}
