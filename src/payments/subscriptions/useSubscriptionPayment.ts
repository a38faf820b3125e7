import { PaymentProcessorService } from '@/backend/payments';
import { selectPaymentMethodIdForSubscription } from '@/backend/subscriptions';
import { useAppSelector } from '@/core/store';

import { usePaymentMethods } from '../payment-methods/usePaymentMethods';

/** What pays for the plan: the card chosen for it or, without one, the default method. */
export function useSubscriptionPayment() {
  const chosenId = useAppSelector(selectPaymentMethodIdForSubscription);
  const { paymentMethods, defaultPayment, currentPaymentProcessor } = usePaymentMethods();
  return {
    // One that was removed since can't pay.
    payingMethod: paymentMethods?.find(({ id }) => id === chosenId) ?? defaultPayment,
    processorType: currentPaymentProcessor,
    canAuthenticate: PaymentProcessorService.canAuthenticate(currentPaymentProcessor),
  };
}
