import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import {
  BALANCE,
  PaymentProcessorService,
  PaymentsEndpoints,
  selectPaymentMethods,
} from '@/backend/payments';
import {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from '@/backend/subscriptions';
import { readAnew } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import type { PaymentMethodSchema } from '@/platform/backend-client';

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
  const { paymentMethods, currentPaymentProcessor, decision, refetch } = usePaymentMethods();
  const billing = useBilling();
  const payment = useSubscriptionPayment();
  /** What he had when he was led to another card. */
  const earlier = useRef<PaymentMethodSchema[]>(undefined);

  const chooseNew = (methods: PaymentMethodSchema[] | undefined) => {
    const had = earlier.current;
    const added = had && methods?.find(({ id }) => had.every((method) => method.id !== id));
    if (!added) return;
    earlier.current = undefined;
    dispatch(setPaymentMethodIdForSubscription(added.id));
  };
  const notice = useEffectEvent(chooseNew);
  useEffect(() => notice(paymentMethods), [paymentMethods]);

  const forget = useCallback(() => {
    earlier.current = undefined;
    dispatch(resetSelectedPaymentMethodIdForSubscription());
  }, [dispatch]);
  useEffect(() => forget, [planId, forget]);

  /** The default method is promised, and can have been changed on another phone. */
  const readMethods = useEffectEvent(() => void refetch());
  useEffect(() => {
    if (planId) readMethods();
  }, [planId]);

  const leadTo = (screen: 'SelectPaymentForSubscription' | 'AddPaymentMethod') => {
    earlier.current = paymentMethods;
    navigate(screen);
  };

  return {
    decision,
    paymentId: payment.paymentId,
    processorType: currentPaymentProcessor,
    canAuthenticate: PaymentProcessorService.canAuthenticate(currentPaymentProcessor),
    change: () => leadTo(ScreenName.SelectPaymentForSubscription),
    /** For who can't pay: he takes one of his cards, or a new one where the last was refused. */
    askForCard: () =>
      leadTo(
        payment.offered.length && !payment.paymentId
          ? ScreenName.SelectPaymentForSubscription
          : ScreenName.AddPaymentMethod,
      ),
    /** He may have registered a card since the list was read, or removed one on another phone. */
    async findPaymentId() {
      const { getPaymentMethods } = PaymentsEndpoints.endpoints;
      chooseNew(await readAnew(getPaymentMethods, undefined, dispatch));
      earlier.current = undefined;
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
