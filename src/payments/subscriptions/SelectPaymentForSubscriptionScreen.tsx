import { CardChoice } from '../payment-methods/CardChoice';
import { useSubscriptionPayment } from './useSubscriptionPayment';

/** Chooses the card that pays next for the plan. The default method stays the same. */
export const SelectPaymentForSubscriptionScreen = () => (
  <CardChoice type="plan" chosen={useSubscriptionPayment().paymentId} />
);
