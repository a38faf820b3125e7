import { ChosenPaymentMethod } from '@/payments/payment-choice/ChosenPaymentMethod';
import { useOwnPayment } from '@/payments/payment-choice/useOwnPayment';
import type { RfidCardSchema } from '@/platform/backend-client';

/** What pays for charges with the card or the car that a screen adds or changes. */
export const useTagPayment = (tag?: RfidCardSchema) =>
  useOwnPayment({ type: 'tag' }, tag?.payment_method);

interface TagPaymentProps extends ReturnType<typeof useTagPayment> {
  disabled?: boolean;
}

/** Shows it, and leads to another choice. */
export const TagPayment = ({ payment, change, disabled }: TagPaymentProps) => (
  <ChosenPaymentMethod payment={payment} disabled={disabled} onChange={() => change('modal')} />
);
