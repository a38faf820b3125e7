import { useTranslation } from 'react-i18next';

import { useCreateSessionPayMutation } from '@/backend/session';
import { isOutcomeUnknown, isSignedOutBy } from '@/core/api';
import { useToast } from '@/design_system/components';
import { usePaymentMethods } from '@/payments/payment-methods/usePaymentMethods';
import { PaymentStatusEnum, type Identifier } from '@/platform/backend-client';

const { Failed, PartiallyPaid, Pending } = PaymentStatusEnum;

/** Pays what is due and tells the driver how that went. */
export function usePayNow(sessionId: Identifier) {
  const { t } = useTranslation();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  const { currentPaymentProcessor } = usePaymentMethods();
  // Who chooses another card meanwhile comes back to the same payment: a second one would be too many.
  const [pay, { isLoading }] = useCreateSessionPayMutation({ fixedCacheKey: `pay-${sessionId}` });

  async function payNow(paymentMethodId: number) {
    const { data: session, error } = await pay({
      sessionId,
      payload: { paymentMethodId },
      type: currentPaymentProcessor,
    });
    if (isSignedOutBy(error)) return;
    if (isOutcomeUnknown(error)) return showErrorToast(t('common:generic-error.message'));
    if (!session) {
      const { message } = (error ?? {}) as { message?: string };
      return showErrorToast(message?.trim() || t('pay-for-session:attempt-to-pay-failed'));
    }
    switch (session.paymentStatus) {
      case Failed:
        return showErrorToast(
          session.failureReason || t('addPaymentMethod:missing-payment-processor'),
        );
      case PartiallyPaid:
        return showErrorToast(t('addPaymentMethod:missing-payment-processor'));
      case Pending:
        return showInfoToast(t('session:summary.pending-payment'));
      default:
        showSuccessToast(t('session:summary.thank_you'));
    }
  }

  return { payNow, isPaying: isLoading };
}
