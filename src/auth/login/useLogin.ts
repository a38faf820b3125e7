import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';
import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';
import { afresh, isRefused, isTooOften } from '@/core/api';
import {
  selectIsAuthenticated,
  selectSsoInProgress,
  setIsAdHoc,
  setIsAuthenticated,
  setSsoInProgress,
} from '@/core/authentication/authenticationSlice';
import { useAppDispatch, type RootState } from '@/core/store';
import { resetUserUnAuth } from '@/core/store/globalErrors';
import { checkForUpgrade } from '@/core/upgrade/useUpgrade';
import { RequestError } from '@/platform/backend-client';
import { getFailureMessage } from '@/shared/forms/getFailureMessage';

import { AUTH0_USER_CANCELLED_ERROR } from '../sign-in/Auth0Service';
import { MissingTokenError, useLoginMutation } from '../sign-in/AuthEndpoints';
import type { LoginRequest } from '../sign-in/loginServiceProvider';
import { giveUpLogin, returnToGuest, useOnLeave } from './giveUpLogin';
import { readAccount, readSettingsOfUser } from './readAccount';

const { getActiveSession } = SessionEndpoints.endpoints;
const { getTerms } = TermsEndpoints.endpoints;

/** A login doesn't run while another one does, and ends without a result when the user leaves it. */
type Outcome = 'succeeded' | 'failed' | 'none';

/** Credentials are wrong only where somebody has looked at them. */
const areWrong = (failure: unknown) =>
  !!failure && (isRefused(failure) || !(failure instanceof RequestError));

/** Signs the user in, in any of the ways, and reads what his first screens show. */
export function useLogin(refusedText = 'message:error.invalid-user-credentials') {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [requestLogin, { error: refusal, reset: resetRequest }] = useLoginMutation();
  const [isLoading, setIsLoading] = useState(false);
  const [hasError, setHasError] = useState(false);
  const running = useRef<{ abort: () => void }>(undefined);

  const end = () => {
    running.current = undefined;
    dispatch(setSsoInProgress(false));
    setIsLoading(false);
  };

  const login = async (request: LoginRequest): Promise<Outcome> => {
    if (selectSsoInProgress(getState())) return 'none';
    dispatch(resetUserUnAuth());
    dispatch(setSsoInProgress(true));
    setHasError(false);
    setIsLoading(true);
    const attempt = requestLogin(request);
    running.current = attempt;
    const isLeft = () => running.current !== attempt;

    try {
      await attempt.unwrap();
      await dispatch(checkForUpgrade());
      const { profile, paymentMethods } = await dispatch(readAccount());
      await dispatch(getActiveSession.initiate(undefined, afresh)).unwrap();
      // On their way since the login. The first screen may be the one that asks for consent.
      await dispatch(getTerms.initiate(undefined, { subscribe: false }));
      if (isLeft()) return 'none';

      checkShouldShowPostSignUpFlow(true, profile, paymentMethods);
      dispatch(setIsAdHoc(false));
      dispatch(setIsAuthenticated(true));
      await dispatch(readSettingsOfUser());
      return 'succeeded';
    } catch (failure) {
      if (isLeft() || failure === AUTH0_USER_CANCELLED_ERROR) return 'none';
      setHasError(true);
      dispatch(returnToGuest());
      if (failure instanceof MissingTokenError) return 'none';
      // Nothing that fails once he is in keeps him out.
      return selectIsAuthenticated(getState()) ? 'succeeded' : 'failed';
    } finally {
      if (!isLeft()) end();
    }
  };

  /** Ends the login that is under way: what still comes of it signs nobody in. */
  const leave = () => {
    if (running.current && dispatch(giveUpLogin(running.current))) end();
  };

  const reset = () => {
    resetRequest();
    setHasError(false);
  };

  const explain = () => {
    if (isTooOften(refusal)) return getFailureMessage(refusal);
    return t(areWrong(refusal) ? refusedText : 'login:login-link-error');
  };
  const error = hasError ? { message: explain() } : null;
  return { login, leave, hasError, error, isLoading, reset };
}

/** A login can take long: it ends when the driver leaves the screen, and lets him sign in elsewhere. */
export function useScreenLogin(refusedText?: string) {
  const login = useLogin(refusedText);
  const isFocused = useOnLeave(login.leave);
  return { ...login, isFocused };
}
