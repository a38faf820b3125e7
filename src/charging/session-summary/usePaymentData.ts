import { useTranslation } from 'react-i18next';

import { BALANCE } from '@/backend/payments';
import type { Payment } from '@/payments/payment-choice/usePayment';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import {
  PaymentSessionMethodType,
  PaymentStatusEnum,
  type ChargingSessionSchema,
} from '@/platform/backend-client';
import { holdCardNumber } from '@/shared/numbers/numbers';

export interface PaymentData {
  name?: string;
  type?: Payment['paymentType'];
}

/** What has paid, or what would pay a charge whose payment failed. */
export function usePaymentData(session: ChargingSessionSchema, next: Payment): PaymentData {
  const { t } = useTranslation();
  const { paymentMethods } = usePaymentMethods();
  const { paymentDetails, paymentMethodId, paymentStatus } = session;

  if (paymentStatus === PaymentStatusEnum.Failed) {
    return { name: next.paymentMethodTitle, type: next.paymentType };
  }
  if (paymentDetails?.type === PaymentSessionMethodType.Voucher) {
    return { name: t('wallet:balance-label'), type: BALANCE };
  }
  const find = (wanted?: number | null) => paymentMethods?.find(({ id }) => id === wanted);
  // The session's own method is the one that it began with: another may have paid in the end.
  const method = find(paymentDetails?.methodId) ?? find(paymentMethodId);
  return { name: holdCardNumber(method?.name), type: method?.type };
}
