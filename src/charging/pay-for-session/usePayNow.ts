import { useTranslation } from 'react-i18next';

import { useCreateSessionPayMutation } from '@/backend/session';
import { isSignedOutBy } from '@/core/api';
import { useToast } from '@/design_system/components';
import type { Identifier, PaymentsSettingsSchema } from '@/platform/backend-client';

import { getPaymentFailure, getPaymentNews } from './getPaymentNews';

/** Pays what is due and tells the driver how that went. */
export function usePayNow(sessionId: Identifier) {
  const { t } = useTranslation();
  const { showErrorToast, showInfoToast, showSuccessToast } = useToast();
  // Who chooses another card meanwhile comes back to the same payment: a second one would be too many.
  const [pay, { isLoading }] = useCreateSessionPayMutation({ fixedCacheKey: `pay-${sessionId}` });

  async function payNow(
    paymentMethodId: number,
    { paymentProcessor }: Pick<PaymentsSettingsSchema, 'paymentProcessor'>,
  ) {
    const { data: session, error } = await pay({
      sessionId,
      payload: { paymentMethodId },
      type: paymentProcessor?.type,
    });
    if (isSignedOutBy(error)) return;
    if (!session) return showErrorToast(getPaymentFailure(error, t));
    const { type, text } = getPaymentNews(session, t);
    const show = { error: showErrorToast, info: showInfoToast, success: showSuccessToast }[type];
    show(text);
  }

  return { payNow, isPaying: isLoading };
}
