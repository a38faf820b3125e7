import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import {
  selectIsAuthenticated,
  selectIsAuthenticationSkipped,
  selectProvider,
  setIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import type { AppDispatch, RootState } from '@/core/store';
import { isUpgradeRequired, UpgradeEndpoints } from '@/core/upgrade/UpgradeEndpoints';

const { upgradeCheck } = UpgradeEndpoints.endpoints;

/** Ends a login that the driver has left, and tells whether it did: none ends once the app has opened. */
export const giveUpLogin =
  (request: { abort: () => void }) => (dispatch: AppDispatch, getState: () => RootState) => {
    // The screen also closes when the app opens, or has to be renewed first.
    const { error: upgrade } = upgradeCheck.select()(getState());
    if (selectIsAuthenticated(getState()) || isUpgradeRequired(upgrade)) return false;
    request.abort();
    dispatch(takeBackLogin());
    return true;
  };

/** The backend may have let him in although the app hasn't opened: he has to be signed out again. */
const takeBackLogin = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const state = getState();
  if (selectProvider(state) && !selectIsAuthenticated(state)) {
    AuthenticationService.takeBackLogin(dispatch);
  }
};

/** Leads into the app without signing in. */
export const skipSignIn = () => (dispatch: AppDispatch) => {
  dispatch(takeBackLogin());
  dispatch(setIsAuthenticationSkipped(true));
};

/** A guest is none the less for a sign-in that has failed. Anybody else is signed in by the next start. */
export const returnToGuest = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const wasGuest = !!AuthenticationService.getLastSignIn().guest;
  if (wasGuest || selectIsAuthenticationSkipped(getState())) dispatch(takeBackLogin());
};

/** Calls back when the driver leaves the screen. Tells whether he is there. */
export function useOnLeave(onLeave: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(onLeave);
  useEffect(() => (isFocused ? () => tell() : undefined), [isFocused]);
  return isFocused;
}
