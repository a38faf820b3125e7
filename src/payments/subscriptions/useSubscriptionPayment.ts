import { useEffect, useEffectEvent } from 'react';

import {
  BALANCE,
  PaymentProcessorService,
  PaymentsEndpoints,
  selectPaymentMethods,
} from '@/backend/payments';
import {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
} from '@/backend/subscriptions';
import { readAnew } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';

import { decidePayment } from '../payment-choice/decidePayment';
import { useBilling, usePayment } from '../payment-choice/usePayment';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';

/** What pays for the plan: the card chosen for it or, without one, the default method. */
export function useSubscriptionPayment() {
  const paymentId = useAppSelector(selectPaymentMethodIdForSubscription);
  return usePayment({ type: 'plan' }, { paymentId });
}

/**
 * The same for a question, with the ways to another card. What the driver chooses or registers on them pays for what
 * he is asked about, and for nothing else: all texts promise the default method.
 */
export function useQuestionPayment(planId: string | undefined) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { currentPaymentProcessor, refetch } = usePaymentMethods();
  const billing = useBilling();
  const payment = useSubscriptionPayment();

  useEffect(
    () => () => void dispatch(resetSelectedPaymentMethodIdForSubscription()),
    [planId, dispatch],
  );

  /** The default method is promised, and can have been changed on another phone. */
  const readMethods = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (planId) readMethods();
  }, [planId]);

  const change = () => navigate(ScreenName.SelectPaymentForSubscription);
  return {
    paymentId: payment.paymentId,
    processorType: currentPaymentProcessor,
    canAuthenticate: PaymentProcessorService.canAuthenticate(currentPaymentProcessor),
    change,
    /** For who can't pay: he takes one of his cards, or a new one where the last was refused. */
    askForCard: () =>
      payment.offered.length && !payment.paymentId
        ? change()
        : navigate(ScreenName.AddPaymentMethod, { type: 'plan' }),
    /** He may have removed a card on another phone since the list was read. */
    async findPaymentId() {
      await readAnew(PaymentsEndpoints.endpoints.getPaymentMethods, undefined, dispatch);
      return dispatch((_, getState) => selectPayingId(getState(), billing));
    },
  };
}

/** For who has waited: what his screen held before may pay no longer. */
function selectPayingId(state: RootState, billing: ReturnType<typeof useBilling>) {
  const paymentId = selectPaymentMethodIdForSubscription(state);
  const methods = selectPaymentMethods(state);
  const { paying } = decidePayment({ type: 'plan' }, methods, { paymentId }, billing);
  return paying === BALANCE ? undefined : paying?.id;
}
