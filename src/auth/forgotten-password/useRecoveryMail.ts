import { useTranslation } from 'react-i18next';

import { showAlert } from '@/platform/alert';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';
import { useTellIfLeft } from '@/shared/useTellIfLeft';

import { useForgotPasswordMutation } from '../sign-in/AuthEndpoints';

/** Has a mail sent that leads to a new password. */
export function useRecoveryMail() {
  const { t } = useTranslation();
  const tellIfLeft = useTellIfLeft();
  const [forgotPassword, { error, isLoading }] = useForgotPasswordMutation();

  /** Tells whether the backend has taken the request. */
  const sendRecoveryMail = async (email: string) => {
    const { error: refusal } = await forgotPassword({ email });
    tellIfLeft(refusal);
    if (refusal) return false;
    showAlert(t('forgotten:done-alert.header'), t('forgotten:done-alert.text'));
    return true;
  };
  return { sendRecoveryMail, isLoading, failure: getFailureMessage(error) };
}
