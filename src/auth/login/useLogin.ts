/*
 * Wraps the login mutation for the screens. useAttempt lets one request run at a time and drops
 * one that is left, while the state of the mutation supplies failure and isLoading, from which the
 * text to show is derived.
 */
import { useTranslation } from 'react-i18next';

import { isRefused, isTooOften } from '@/core/api';
import { RequestError } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import { AUTH0_USER_CANCELLED_ERROR } from '../sign-in/Auth0Service';
import { useLoginMutation } from '../sign-in/AuthEndpoints';
import { useAttempt, useOnLeave } from './useAttempt';

/** Credentials are wrong only where somebody has looked at them. */
const areWrong = (failure: unknown) => isRefused(failure) || !(failure instanceof RequestError);

/** Signs the user in, in any of the ways. */
export function useLogin(refusedText = 'message:error.invalid-user-credentials') {
  const { t } = useTranslation();
  const [requestLogin, { error: failure, isLoading, reset }] = useLoginMutation();
  const { attempt: login, leave } = useAttempt(requestLogin, reset);
  // A cancelled Auth0 page stays in the mutation as its error, but there is nothing to tell the
  // driver about it.
  const hasError = !!failure && failure !== AUTH0_USER_CANCELLED_ERROR;

  const explain = () => {
    // Comes first, since too many tries say nothing about whether the credentials are right.
    if (isTooOften(failure)) return getFailureMessage(failure);
    return t(areWrong(failure) ? refusedText : 'login:login-link-error');
  };
  const error = hasError ? { message: explain() } : null;
  return { login, leave, hasError, error, isLoading, reset };
}

/**
 * Ties a login to its screen: losing focus calls leave, which aborts a running request unless the
 * app has opened or needs an upgrade.
 */
export function useScreenLogin(refusedText?: string) {
  const login = useLogin(refusedText);
  const isFocused = useOnLeave(login.leave);
  return { ...login, isFocused };
}
