import { useTranslation } from 'react-i18next';

import { getResponseStatus } from '@/core/api';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

/** Why a payment method was not added. */
export function usePaymentErrors(failure: unknown) {
  const { t } = useTranslation();
  const isRefused = getResponseStatus(failure) === 422;
  return { message: isRefused ? getFailureMessage(failure) : t('addPaymentMethod:error') };
}
