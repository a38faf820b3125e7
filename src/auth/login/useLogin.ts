import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { afresh } from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import {
  selectIsAuthenticated,
  selectProvider,
  selectSsoInProgress,
  setIsAdHoc,
  setIsAuthenticated,
  setIsAuthenticationSkipped,
  setSsoInProgress,
} from '@/core/authentication/authenticationSlice';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch, type RootState } from '@/core/store';
import { resetUserUnAuth } from '@/core/store/globalErrors';
import { useUpgrade } from '@/core/upgrade/useUpgrade';
import { useShouldShowPostSignUpFlow } from '@/core/user-setup/useShouldShowPostSignUpFlow';
import { RequestError } from '@/platform/backend-client';

import { AUTH0_USER_CANCELLED_ERROR } from '../sign-in/Auth0Service';
import { useLoginMutation } from '../sign-in/AuthEndpoints';
import type { LoginRequest } from '../sign-in/loginServiceProvider';
import { readAccount } from './readAccount';

const { getActiveSession } = SessionEndpoints.endpoints;
const { getInvoiceDetails } = InvoiceEndpoints.endpoints;
const { getSettings } = SettingsEndpoints.endpoints;

/** A login doesn't run while another one does, and ends without a result when the user leaves it. */
type Outcome = 'succeeded' | 'failed' | 'none';

/** The backend hasn't looked at the credentials, so nobody can say that they are wrong. */
const isOutOfReach = (failure: unknown) =>
  failure instanceof RequestError && (failure.response?.status ?? 500) >= 500;

/** Signs the user in, in any of the ways, and reads what his first screens show. */
export function useLogin() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const { checkForUpgrade } = useUpgrade();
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
      await checkForUpgrade();
      const { profile, paymentMethods } = await dispatch(readAccount());
      await dispatch(getActiveSession.initiate(undefined, afresh)).unwrap();
      if (isLeft()) return 'none';

      checkShouldShowPostSignUpFlow(true, profile, paymentMethods);
      dispatch(setIsAdHoc(false));
      dispatch(setIsAuthenticated(true));
      const country = OperatorStorage.getOperatorCountry() ?? undefined;
      await dispatch(getSettings.initiate(country, afresh)).unwrap();
      await dispatch(getInvoiceDetails.initiate(undefined, afresh)).unwrap();
      return 'succeeded';
    } catch (failure) {
      if (isLeft()) return 'none';
      setHasError(true);
      if (failure === AUTH0_USER_CANCELLED_ERROR) dispatch(setIsAuthenticationSkipped(true));
      return 'failed';
    } finally {
      if (!isLeft()) end();
    }
  };

  /** Ends the login that is under way: what still comes of it signs nobody in. */
  const leave = () => {
    if (!running.current || selectIsAuthenticated(getState())) return;
    running.current.abort();
    end();
    // He was signed in already, and what his screens show was being read.
    if (selectProvider(getState())) AuthenticationService.resetAppState(dispatch);
  };

  const message =
    refusal && !isOutOfReach(refusal)
      ? t('message:error.invalid-user-credentials')
      : t('login:login-link-error');
  return {
    login,
    leave,
    hasError,
    error: hasError ? { message } : null,
    isLoading,
    reset: () => {
      resetRequest();
      setHasError(false);
    },
  };
}
