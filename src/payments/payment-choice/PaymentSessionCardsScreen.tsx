/*
 * Shows the cards for a charge, marks the one that the session's stored choice names, and goes
 * back once another is chosen.
 */
import { selectPaymentSessionMethodUsed } from '@/backend/payments';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppSelector } from '@/core/store';

import { CardChoice } from '../payment-methods/CardChoice';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';

/** Chooses a card after the balance was used up. */
export const PaymentSessionCardsScreen = () => {
  const { goBack } = useAppNavigation();
  const choice = useAppSelector(selectPaymentSessionMethodUsed);
  const { defaultPayment } = usePaymentMethods();
  // A stored choice of the balance names no card, so the default method is marked instead, if
  // there is one.
  return (
    <CardChoice
      type="charge"
      chosen={choice.isBalance ? defaultPayment?.id : choice.paymentId}
      onChosen={goBack}
    />
  );
};
