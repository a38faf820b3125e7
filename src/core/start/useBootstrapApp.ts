import { useCallback, useEffectEvent, useLayoutEffect } from 'react';
import { shallowEqual } from 'react-redux';

import { selectGuestCharge } from '@/backend/session/guestCharge';
import { useShouldShowPostSignUpFlow } from '@/backend/user-setup/useShouldShowPostSignUpFlow';

import { getResponseErrorMessage, getResponseStatus } from '../api';
import { AuthenticationService } from '../authentication/AuthenticationService';
import {
  selectIsAlreadyAuthenticated,
  setIsAuthenticationSkipped,
} from '../authentication/authenticationSlice';
import { useAppDispatch, useAppSelector, type RootState } from '../store';
import { endRefusedLogin } from './endRefusedLogin';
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
  useRefusedProfile(!isBootstrapped && progress.hasError);
  return { ...progress, isBootstrapped, revalidate };
}

/** The account is closed, locked or gone: a retry would find it no other. */
const FOR_GOOD = new Set<unknown>([403, 404, 410, 423]);

/** Without a profile the app never opens: its user is signed out, and reads the reason. */
function useRefusedProfile(isClosed: boolean) {
  const dispatch = useAppDispatch();
  const error = useAppSelector((state) =>
    isClosed && startReads.profile.isDue(state)
      ? startReads.profile.select(state).error
      : undefined,
  );
  useLayoutEffect(() => {
    if (!FOR_GOOD.has(getResponseStatus(error))) return;
    dispatch(endRefusedLogin(getResponseErrorMessage(error)?.message));
  }, [dispatch, error]);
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

/** A guest of an earlier run stays one only while he has a charge to see or to pay, and needs no sign-in for it. */
function useReturnOfGuest(isBootstrapped: boolean) {
  const dispatch = useAppDispatch();
  const isStaying = useAppSelector(selectIsGuestStaying);

  // Before the app opens. Later ones become guests in this run.
  useLayoutEffect(() => {
    if (isBootstrapped || isStaying === undefined) return;
    dispatch(setIsAuthenticationSkipped(isStaying));
    if (!isStaying) AuthenticationService.resetAdHocState(dispatch);
  }, [dispatch, isBootstrapped, isStaying]);
}

/** Undefined until that is decided. */
function selectIsGuestStaying(state: RootState) {
  if (!startReads.guestSession.isDue(state)) return undefined;
  const { isSuccess, isError } = startReads.guestSession.select(state);
  // His charge may run, though nobody can tell.
  return isError || (isSuccess ? !!selectGuestCharge(state) : undefined);
}
