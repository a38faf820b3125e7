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
  /** It has paid nothing yet. */
  isNext?: boolean;
}

/** What has paid, or what pays next: where a payment has failed, and where the driver has chosen it for the rest. */
export function usePaymentData(
  session: ChargingSessionSchema,
  next: Payment,
  hasChosen: boolean,
): PaymentData {
  const { t } = useTranslation();
  const { paymentMethods } = usePaymentMethods();
  const { paymentDetails, paymentMethodId, paymentStatus } = session;

  const isPartlyPaid = paymentStatus === PaymentStatusEnum.PartiallyPaid;
  if (paymentStatus === PaymentStatusEnum.Failed || (isPartlyPaid && hasChosen)) {
    return { name: next.paymentMethodTitle, type: next.paymentType, isNext: true };
  }
  if (paymentDetails?.type === PaymentSessionMethodType.Voucher) {
    return { name: t('wallet:balance-label'), type: BALANCE };
  }
  // The session's own method is the one that it began with: another, now removed, may have paid in the end.
  const paid = paymentDetails?.methodId ?? paymentMethodId;
  const method = paymentMethods?.find(({ id }) => id === paid);
  return { name: holdCardNumber(method?.name), type: method?.type };
}
