import { useTranslation } from 'react-i18next';

import { getResponseErrorMessage, getResponseStatus } from '@/core/api';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

/** Why a payment method was not added. */
export function usePaymentErrors(failure: unknown) {
  const { t } = useTranslation();
  const isRefused = getResponseStatus(failure) === 422;
  return { message: isRefused ? getFailureMessage(failure) : t('addPaymentMethod:error') };
}

interface ErrorTexts {
  title?: string;
  /** Without it the screen's own words stand. */
  message?: string;
}

/** Why the driver can't begin to add a payment method. */
export function usePaymentIntentErrors(failure: unknown): ErrorTexts {
  const { t } = useTranslation();
  const message = getResponseErrorMessage(failure)?.message || undefined;

  switch (getResponseStatus(failure)) {
    case 409:
      return {
        title: t('addPaymentMethod:limit-reached-title'),
        message: t('addPaymentMethod:limit-reached-error'),
      };
    case 404:
    case 418:
      return { message };
    case 422:
      return {
        message: message === 'add_payment_method_error' ? t('addPaymentMethod:error') : message,
      };
    default:
      return { message: t('addPaymentMethod:error') };
  }
}
