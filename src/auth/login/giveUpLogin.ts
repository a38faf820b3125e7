import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectIsAuthenticated, selectProvider } from '@/core/authentication/authenticationSlice';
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
    // The backend had let him in: he has to be signed out again.
    if (selectProvider(getState())) AuthenticationService.resetAppState(dispatch);
    return true;
  };

/** Calls back when the driver leaves the screen. Tells whether he is there. */
export function useOnLeave(onLeave: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(onLeave);
  useEffect(() => (isFocused ? () => tell() : undefined), [isFocused]);
  return isFocused;
}
