import { CommonActions } from '@react-navigation/native';

import { setPaymentSessionMethod, type PaymentChoice } from '@/backend/payments';
import { setPaymentMethodIdForSubscription } from '@/backend/subscriptions';
import type { ChosenFor } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch } from '@/core/store';

/** Keeps what the driver chooses for one thing, as long as that is to be paid. The default method stays the same. */
export function useChoose({ type, screenKey }: ChosenFor) {
  const dispatch = useAppDispatch();
  const navigation = useAppNavigation();
  return (choice: PaymentChoice) => {
    const { paymentId } = choice;
    if (screenKey) {
      navigation.dispatch({ ...CommonActions.setParams({ paymentId }), source: screenKey });
    }
    if (type === 'charge') dispatch(setPaymentSessionMethod(choice));
    if (type === 'plan') dispatch(setPaymentMethodIdForSubscription(paymentId));
  };
}
