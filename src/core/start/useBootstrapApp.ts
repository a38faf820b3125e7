import { useCallback, useEffectEvent, useLayoutEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { hasSessionEnded } from '@/backend/session/sessionStatus';
import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';

import { AuthenticationService } from '../authentication/AuthenticationService';
import {
  selectIsAlreadyAuthenticated,
  setIsAuthenticationSkipped,
} from '../authentication/authenticationSlice';
import { useAppDispatch, useAppSelector } from '../store';
import { revalidateStart, selectStartProgress, startReads } from './startReads';
import { useStartCompletion } from './useStartCompletion';

/** Whether the first screens have what they need. */
export function useBootstrapApp() {
  const dispatch = useAppDispatch();
  const progress = useAppSelector(selectStartProgress, shallowEqual);
  const revalidate = useCallback(() => dispatch(revalidateStart()), [dispatch]);

  usePostSignUpCheck();
  const isBootstrapped = useStartCompletion(progress);
  useReturnOfGuest(isBootstrapped);
  return { ...progress, isBootstrapped, revalidate };
}

/**
 * Lets a user who is signed in from the start complete his set-up first, once it is known what is missing.
 * Sign-up and login decide that for theirs.
 */
function usePostSignUpCheck() {
  const isSignedIn = useAppSelector(selectIsAlreadyAuthenticated);
  const profile = useAppSelector(startReads.profile.selectData);
  const paymentMethods = useAppSelector(startReads.paymentMethods.selectData);
  const settings = useAppSelector(startReads.settings.selectData);
  const paymentSettings = useAppSelector(startReads.paymentSettings.selectData);
  const { checkShouldShowPostSignUpFlow } = useShouldShowPostSignUpFlow();

  const check = useEffectEvent(() => {
    if (!profile || !paymentMethods || !settings || !paymentSettings) return;
    checkShouldShowPostSignUpFlow(isSignedIn, profile, paymentMethods);
  });
  useLayoutEffect(() => check(), [isSignedIn, profile, paymentMethods, settings, paymentSettings]);
}

/** A guest of an earlier run stays one only while his charge is under way, and sees it without a sign-in. */
function useReturnOfGuest(isBootstrapped: boolean) {
  const dispatch = useAppDispatch();
  const answer = useAppSelector(startReads.guestSession.selectData);

  // Before the app opens. Later ones become guests in this run.
  useLayoutEffect(() => {
    if (isBootstrapped || !answer) return;
    const { session } = answer;
    if (session && !hasSessionEnded(session.status)) dispatch(setIsAuthenticationSkipped(true));
    else AuthenticationService.resetAdHocState(dispatch);
  }, [dispatch, isBootstrapped, answer]);
}
