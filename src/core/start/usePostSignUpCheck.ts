import { useEffectEvent, useLayoutEffect } from 'react';

import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';

import { selectIsAuthenticated } from '../authentication/authenticationSlice';
import { useAppSelector } from '../store';
import { startReads } from './startReads';

/** Lets a signed-in user complete his set-up first, once the start knows what is missing. */
export function usePostSignUpCheck() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const profile = useAppSelector(startReads.profile.selectData);
  const paymentMethods = useAppSelector(startReads.paymentMethods.selectData);
  const settings = useAppSelector(startReads.settings.selectData);
  const paymentSettings = useAppSelector(startReads.paymentSettings.selectData);
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();

  const check = useEffectEvent(() => {
    if (!profile || !paymentMethods || !settings || !paymentSettings) return;
    checkShouldShowPostSignUpFlow(isAuthenticated, profile, paymentMethods);
  });
  useLayoutEffect(
    () => check(),
    [isAuthenticated, profile, paymentMethods, settings, paymentSettings],
  );
}
