/*
 * Joins the register request with its attempt handling and turns a failure into what the sign-up
 * form can show. Leaving the screen calls leave.
 */
import { useTranslation } from 'react-i18next';

import { isRefused } from '@/core/api';
import { getFormError } from '@/shared/forms/getFailureMessage';
import type { FormError } from '@/shared/forms/useSchemaForm';

import { useAttempt, useOnLeave } from '../login/useAttempt';
import { useRegisterMutation } from '../sign-in/AuthEndpoints';

/** Makes the account and signs its user in. */
export function useRegister() {
  const { t } = useTranslation();
  const [requestAccount, { error: failure, isLoading, reset }] = useRegisterMutation();
  const { attempt: register, leave } = useAttempt(requestAccount, reset);
  useOnLeave(leave);

  // No failure gives null, and a failure other than a refusal gives a general text. A refusal
  // gives its field errors or, if it has none, its message.
  const explain = (): FormError | null => {
    if (!failure) return null;
    if (!isRefused(failure)) return { message: t('login:login-link-error') };
    const { message, fieldErrors = {} } = getFormError(failure)!;
    // What is wrong with the password says enough.
    return Object.keys(fieldErrors).length > 0 ? { fieldErrors } : { message };
  };
  return { register, error: explain(), isLoading };
}
