import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { useLazyGetProfileQuery } from '@/backend/profile';
import { isOver, isUnknown, selectIsChargeLost, useLazyGetSessionQuery } from '@/backend/session';
import { askToReadAgain } from '@/charging/session-control';
import { getResponseStatus } from '@/core/api';
import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppState } from '@/core/app-state/useAppState';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

/** Reads the charge by its id where nothing else tells how it goes on. */
export function useCheckForCompletedSession(
  isFocused: boolean,
  activeSession: Partial<Pick<ChargingSessionSchema, 'id' | 'status'>>,
  onGone: (sessionId: Identifier) => void,
) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const [readSession] = useLazyGetSessionQuery();
  const [readProfile] = useLazyGetProfileQuery();
  const lastId = useRef<Identifier>(undefined);
  const isChecking = useRef(false);

  const { id, status } = activeSession;
  useEffect(() => {
    if (isFocused && id) lastId.current = id;
  }, [isFocused, id]);

  async function check() {
    const sessionId = lastId.current;
    if (!sessionId || isChecking.current) return;
    isChecking.current = true;
    const { data, error } = await readSession(sessionId);
    isChecking.current = false;
    // Nobody is pulled back to what he has left, or away from his next charge.
    if (!navigation.isFocused() || lastId.current !== sessionId) return;

    // What the backend knows no longer can't be read by another try, either.
    if (error && getResponseStatus(error) !== 404) {
      if (!selectIsOffline(getState())) dispatch(askToReadAgain(() => void check()));
      return;
    }
    const isGone = !data || isUnknown(data.status);
    if (!isGone && !isOver(data.status)) return;
    lastId.current = undefined;
    void readProfile();
    // What is shown as over, the screen leaves by itself.
    if (isGone) onGone(sessionId);
  }

  const { isAppStateBackToForeground } = useAppState();
  const { isOnline } = useNetworkConnection();
  // The backend has no active session any more, can't tell, or didn't know before the app was away.
  const isLost = useAppSelector(selectIsChargeLost);
  const isStillUnknown = isAppStateBackToForeground && isUnknown(status);
  const isDue = isFocused && isOnline && (!id || isLost || isStillUnknown);
  const startCheck = useEffectEvent(() => void check());
  useEffect(() => {
    if (isDue) startCheck();
  }, [isDue]);
}
