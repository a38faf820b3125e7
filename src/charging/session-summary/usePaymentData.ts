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

/** What has paid or, where something is still due, what pays next. */
export function usePaymentData(
  session: ChargingSessionSchema,
  /** Missing as long as nobody can tell. */
  next: Payment | undefined,
): PaymentData {
  const { t } = useTranslation();
  const { paymentMethods } = usePaymentMethods();
  const { paymentDetails, paymentMethodId, paymentStatus } = session;

  // Where the balance has paid a part, and nothing else may, it is what pays the rest as well.
  const isRestDue = paymentStatus === PaymentStatusEnum.PartiallyPaid && (!next || next.paymentId);
  if (paymentStatus === PaymentStatusEnum.Failed || isRestDue) {
    return { name: next?.paymentMethodTitle, type: next?.paymentType, isNext: true };
  }
  if (paymentDetails?.type === PaymentSessionMethodType.Voucher) {
    return { name: t('wallet:balance-label'), type: BALANCE };
  }
  // The session's own method is the one that it began with: another, now removed, may have paid in the end.
  const paid = paymentDetails?.methodId ?? paymentMethodId;
  const method = paymentMethods?.find(({ id }) => id === paid);
  return { name: holdCardNumber(method?.name), type: method?.type };
}
