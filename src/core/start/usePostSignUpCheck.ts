import { useEffect, useEffectEvent } from 'react';

import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector } from '../store';
import { useShouldShowPostSignUpFlow } from '../user-setup/useShouldShowPostSignUpFlow';
import type { useStartReads } from './useStartReads';

/** Lets a signed-in user complete his set-up first, once the start knows what is missing. */
export function usePostSignUpCheck({
  profile: { currentData: profile },
  paymentMethods: { currentData: paymentMethods },
  settings: { currentData: settings },
  paymentSettings: { currentData: paymentSettings },
}: ReturnType<typeof useStartReads>) {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();

  const check = useEffectEvent(() => {
    if (!profile || !paymentMethods || !settings || !paymentSettings) return;
    checkShouldShowPostSignUpFlow(isAuthenticated, profile, paymentMethods);
  });
  useEffect(() => check(), [isAuthenticated, profile, paymentMethods, settings, paymentSettings]);
}
