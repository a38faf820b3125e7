import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import {
  selectIsAuthenticated,
  selectSsoInProgress,
  setSsoInProgress,
} from '@/core/authentication/authenticationSlice';
import type { RootState } from '@/core/store';
import { resetUserUnAuth } from '@/core/store/globalErrors';
import { isUpgradeRequired, UpgradeEndpoints } from '@/core/upgrade/UpgradeEndpoints';

import { AUTH0_USER_CANCELLED_ERROR } from '../sign-in/Auth0Service';
import { MissingTokenError } from '../sign-in/AuthEndpoints';

const { upgradeCheck } = UpgradeEndpoints.endpoints;

/** None while another one is under way, and when the driver turns away. */
type Outcome = 'succeeded' | 'failed' | 'none';

type Request<Wanted> = (wanted: Wanted) => Promise<{ error?: unknown }> & { abort: () => void };

/** For the mutations that sign in: one at a time in the whole app. */
export function useAttempt<Wanted>(request: Request<Wanted>, forget: () => void) {
  const { dispatch, getState } = useStore<RootState>();
  const running = useRef<{ abort: () => void }>(undefined);

  const end = () => {
    running.current = undefined;
    dispatch(setSsoInProgress(false));
  };

  const attempt = async (wanted: Wanted): Promise<Outcome> => {
    if (selectSsoInProgress(getState())) return 'none';
    dispatch(resetUserUnAuth());
    dispatch(setSsoInProgress(true));
    const own = request(wanted);
    running.current = own;
    const { error } = await own;
    if (running.current !== own) return 'none';
    end();
    if (!error) return 'succeeded';
    const isClosed = error === AUTH0_USER_CANCELLED_ERROR || error instanceof MissingTokenError;
    return isClosed ? 'none' : 'failed';
  };

  /** What still comes of it signs nobody in. */
  const leave = () => {
    const state = getState();
    // The screen also closes when the app opens, or has to be renewed first.
    const isToGoOn =
      selectIsAuthenticated(state) || isUpgradeRequired(upgradeCheck.select()(state).error);
    if (!running.current || isToGoOn) return;
    running.current.abort();
    end();
    forget();
  };

  return { attempt, leave };
}

/** It can take long: it ends when the driver leaves the screen, and lets him sign in elsewhere. */
export function useOnLeave(leave: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(leave);
  useEffect(() => (isFocused ? () => tell() : undefined), [isFocused]);
  return isFocused;
}
