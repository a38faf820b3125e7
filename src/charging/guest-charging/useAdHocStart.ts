import { useStart } from '@/charging/session-control';
import { decidePayment } from '@/payments/payment-choice/decidePayment';
import { useBilling } from '@/payments/payment-choice/usePayment';
import type { Identifier, PaymentMethodSchema } from '@/platform/backend-client';

/** Starts a guest's charge. */
export function useAdHocStart(evseId: Identifier) {
  const billing = useBilling();
  const { start } = useStart(evseId);
  return {
    startAsAdHoc(cards: PaymentMethodSchema[]) {
      const { paying } = decidePayment({ type: 'guest charge' }, cards, {}, billing);
      const paymentMethodId = typeof paying === 'object' ? paying.id : undefined;
      void start({ evseId, paymentMethodId });
    },
  };
}
