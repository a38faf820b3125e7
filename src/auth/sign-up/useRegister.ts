import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';
import { TypePostSignUp } from '@/backend/user-setup/userSetupRules';
import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';
import { afresh } from '@/core/api';
import { selectProvider, setIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppDispatch, type RootState } from '@/core/store';
import { checkForUpgrade } from '@/core/upgrade/useUpgrade';

import { LoginGrantTypeEnum } from '@/platform/backend-client';
import { getFormError } from '@/shared/forms/getFailureMessage';
import type { FormError } from '@/shared/forms/useSchemaForm';

import { giveUpLogin, returnToGuest, useOnLeave } from '../login/giveUpLogin';
import { readAccount } from '../login/readAccount';
import { useLoginMutation, useRegisterMutation } from '../sign-in/AuthEndpoints';

const { getTerms } = TermsEndpoints.endpoints;

/** Makes the account and signs its user in. */
export function useRegister() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const { getState } = useStore<RootState>();
  const [requestAccount] = useRegisterMutation();
  const [requestLogin] = useLoginMutation();
  const [error, setError] = useState<FormError | null>(null);
  const [isLoading, setIsLoading] = useState(false);
  // When only what follows has failed, the next press must not ask for the account once more.
  const request = useRef<ReturnType<typeof requestAccount | typeof requestLogin>>(undefined);
  const hasAccount = useRef(false);

  useOnLeave(() => {
    if (!isLoading || !request.current || !dispatch(giveUpLogin(request.current))) return;
    request.current = undefined;
    setIsLoading(false);
  });

  const register = async (values: { email: string; password: string }) => {
    setError(null);
    setIsLoading(true);
    const ask = () =>
      hasAccount.current
        ? requestLogin({ grantType: LoginGrantTypeEnum.Password, data: values })
        : requestAccount(values);
    const login = (request.current ??= ask());
    const isLeft = () => request.current !== login;
    try {
      await login.unwrap();
      hasAccount.current = true;
      // The first screen shows what the new user still has to agree to.
      await dispatch(getTerms.initiate(undefined, afresh)).unwrap();
      const { profile, paymentMethods } = await dispatch(readAccount());
      if (isLeft()) return;

      checkShouldShowPostSignUpFlow(true, profile, paymentMethods, TypePostSignUp.Register);
      dispatch(setIsAuthenticated(true));
      void dispatch(checkForUpgrade());
    } catch {
      const { error: refusal } = await login;
      if (isLeft()) return;
      dispatch(returnToGuest());
      // The backend may have ended the login that the new account began with.
      if (refusal || !selectProvider(getState())) request.current = undefined;
      const failure = getFormError(refusal) ?? { message: t('login:login-link-error') };
      // What is wrong with the password says enough.
      const hasReasons = Object.keys(failure.fieldErrors ?? {}).length > 0;
      setError(hasReasons ? { ...failure, message: undefined } : failure);
    }
    setIsLoading(false);
  };

  return { register, error, isLoading };
}
