/*
 * Turns the result of a payment into words for the driver. `usePayNow` asks `getPaymentNews` when
 * a session has come back, even one whose payment failed, and `getPaymentFailure` when none has.
 */
import type { TFunction } from 'i18next';

import { isOutcomeUnknown } from '@/core/api';
import { PaymentStatusEnum, type ChargingSessionSchema } from '@/platform/backend-client';

const { Failed, PartiallyPaid, Pending } = PaymentStatusEnum;

interface PaymentNews {
  type: 'error' | 'info' | 'success';
  text: string;
}

type PaidSession = Pick<ChargingSessionSchema, 'paymentStatus' | 'failureReason'>;

/** What has become of a payment, for the driver. Only money that has come is called paid. */
export function getPaymentNews(session: PaidSession, t: TFunction): PaymentNews {
  const somethingWrong = t('addPaymentMethod:missing-payment-processor');
  switch (session.paymentStatus) {
    case Failed:
      return { type: 'error', text: session.failureReason || somethingWrong };
    case PartiallyPaid:
      return { type: 'error', text: somethingWrong };
    case Pending:
      return { type: 'info', text: t('session:summary.pending-payment') };
    // A status without a case of its own ends here, so a new one that is no success needs its own
    // case.
    default:
      return { type: 'success', text: t('session:summary.thank_you') };
  }
}

/** Why a payment has come to nothing. */
export function getPaymentFailure(error: unknown, t: TFunction) {
  // Comes first, so that an error's own message can't pass for a refusal while nobody knows
  // whether the payment went through.
  if (isOutcomeUnknown(error)) return t('common:generic-error.message');
  const { message, status } = (error ?? {}) as { message?: string; status?: number };
  if (message?.trim()) return message.trim();
  return status === 407
    ? t('session:start.payment-method-cannot-be-used')
    : t('pay-for-session:attempt-to-pay-failed');
}
