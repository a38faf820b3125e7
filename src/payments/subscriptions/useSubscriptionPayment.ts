import { useCallback, useEffect, useEffectEvent, useRef } from 'react';

import { PaymentProcessorService, PaymentsEndpoints } from '@/backend/payments';
import {
  resetSelectedPaymentMethodIdForSubscription,
  selectPaymentMethodIdForSubscription,
  setPaymentMethodIdForSubscription,
} from '@/backend/subscriptions';
import { readAnew } from '@/core/api';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { usePayment } from '../payment-choice/usePayment';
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
  const { paymentMethods, currentPaymentProcessor, refetch } = usePaymentMethods();
  const payment = useSubscriptionPayment();
  /** What he had when he was led to another card. */
  const earlier = useRef<PaymentMethodSchema[]>(undefined);

  const chooseNew = (methods: PaymentMethodSchema[] | undefined) => {
    const had = earlier.current;
    const added = had && methods?.find(({ id }) => had.every((method) => method.id !== id));
    if (!added) return undefined;
    earlier.current = undefined;
    dispatch(setPaymentMethodIdForSubscription(added.id));
    return added.id;
  };
  const notice = useEffectEvent(chooseNew);
  useEffect(() => void notice(paymentMethods), [paymentMethods]);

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
    earlier.current = paymentMethods ?? [];
    navigate(screen);
  };

  return {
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
    /** The list of methods may not have come yet since he has registered a card. */
    async findPaymentId() {
      if (!earlier.current) return payment.paymentId;
      const { getPaymentMethods } = PaymentsEndpoints.endpoints;
      const added = chooseNew(await readAnew(getPaymentMethods, undefined, dispatch));
      earlier.current = undefined;
      return added ?? payment.paymentId;
    },
  };
}
