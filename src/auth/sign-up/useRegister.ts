import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';

import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';
import { TypePostSignUp } from '@/backend/user-setup/userSetupRules';
import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';
import { afresh } from '@/core/api';
import { setIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppDispatch } from '@/core/store';
import { useUpgrade } from '@/core/upgrade/useUpgrade';

import { giveUpLogin, useOnLeave } from '../login/giveUpLogin';
import { readAccount } from '../login/readAccount';
import { useRegisterMutation } from '../sign-in/AuthEndpoints';

const { getTerms } = TermsEndpoints.endpoints;

/** Makes the account and signs its user in. */
export function useRegister() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { checkForUpgrade } = useUpgrade();
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();
  const [requestAccount] = useRegisterMutation();
  const [error, setError] = useState<unknown>();
  const [isLoading, setIsLoading] = useState(false);
  // When only what follows has failed, the next press must not ask for the account once more.
  const request = useRef<ReturnType<typeof requestAccount>>(undefined);

  useOnLeave(() => {
    if (!isLoading || !request.current || !dispatch(giveUpLogin(request.current))) return;
    request.current = undefined;
    setIsLoading(false);
  });

  const register = async (values: { email: string; password: string }) => {
    setError(undefined);
    setIsLoading(true);
    const account = (request.current ??= requestAccount(values));
    const isLeft = () => request.current !== account;
    try {
      await account.unwrap();
      // The first screen shows what the new user still has to agree to.
      await dispatch(getTerms.initiate(undefined, afresh)).unwrap();
      const { profile, paymentMethods } = await dispatch(readAccount());
      if (isLeft()) return;

      checkShouldShowPostSignUpFlow(true, profile, paymentMethods, TypePostSignUp.Register);
      dispatch(setIsAuthenticated(true));
      void checkForUpgrade();
    } catch {
      const { error: refusal } = await account;
      if (isLeft()) return;
      if (refusal) request.current = undefined;
      setError(refusal ?? new Error(t('login:login-link-error')));
    }
    setIsLoading(false);
  };

  return { register, error, isLoading };
}
