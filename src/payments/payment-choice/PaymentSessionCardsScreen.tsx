import { selectPaymentSessionMethodUsed, setPaymentSessionMethod } from '@/backend/payments';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector } from '@/core/store';

import { CardChoice } from '../payment-methods/CardChoice';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';

/** Chooses a card after the balance was used up. */
export const PaymentSessionCardsScreen = () => {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const choice = useAppSelector(selectPaymentSessionMethodUsed);
  const { defaultPayment } = usePaymentMethods();

  const choose = (paymentId: number) => {
    dispatch(setPaymentSessionMethod({ paymentId }));
    goBack();
  };

  return (
    <CardChoice
      chosenId={choice.isBalance ? defaultPayment?.id : choice.paymentId}
      onChoose={choose}
    />
  );
};
