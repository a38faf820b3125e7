import { setPaymentMethodIdForSubscription } from '@/backend/subscriptions';
import { useAppDispatch } from '@/core/store';

import { CardChoice } from '../payment-methods/CardChoice';
import { useSubscriptionPayment } from './useSubscriptionPayment';

/** Chooses the card that pays next for the plan. The default method stays the same. */
export const SelectPaymentForSubscriptionScreen = () => {
  const dispatch = useAppDispatch();
  const { paymentId } = useSubscriptionPayment();
  return (
    <CardChoice
      chosenId={paymentId}
      onChoose={(id) => dispatch(setPaymentMethodIdForSubscription(id))}
    />
  );
};
