import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { useLazyGetProfileQuery } from '@/backend/profile';
import { showActiveSession, useLazyGetSessionQuery } from '@/backend/session';
import { askToReadAgain } from '@/charging/session-control';
import { selectIsOffline } from '@/core/app-state/offlineSlice';
import { useAppState } from '@/core/app-state/useAppState';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useAppDispatch, type RootState } from '@/core/store';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

import { isOver } from './sessionRules';

/**
 * Reads the charge again when events may have been lost: after the app or the connection was away.
 * It is known by its id, also when the backend no longer has it as the active one.
 */
export function useCheckForCompletedSession(
  isFocused: boolean,
  activeSession: Partial<Pick<ChargingSessionSchema, 'id'>> | undefined,
  onLost: (sessionId: Identifier) => void,
) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const [readSession] = useLazyGetSessionQuery();
  const [readProfile] = useLazyGetProfileQuery();
  const lastId = useRef<Identifier>(undefined);
  const isChecking = useRef(false);

  const id = activeSession?.id;
  useEffect(() => {
    if (isFocused && id) lastId.current = id;
  }, [isFocused, id]);

  async function check() {
    const sessionId = lastId.current;
    if (!sessionId || isChecking.current) return;
    isChecking.current = true;
    const { data, isError } = await readSession(sessionId);
    isChecking.current = false;
    // Nobody is pulled back to what he has left, or away from his next charge.
    if (!navigation.isFocused() || lastId.current !== sessionId) return;

    if (isError) {
      if (!selectIsOffline(getState())) dispatch(askToReadAgain(() => void check()));
      return;
    }
    const isLost = !data || data.status === SessionStatusEnum.Unknown;
    if (data) dispatch(showActiveSession({ session: data }));
    if (!isLost && !isOver(data.status)) return;
    lastId.current = undefined;
    void readProfile();
    // What is shown as over, the screen leaves by itself.
    if (isLost) onLost(sessionId);
  }

  const { isAppStateBackToForeground } = useAppState();
  const { isOnline, wasOffline } = useNetworkConnection();
  const isBack = isFocused && isOnline && (isAppStateBackToForeground || wasOffline);
  // The backend has no active session any more, and its end has passed unheard.
  const isGone = isFocused && isOnline && !id;
  const startCheck = useEffectEvent(() => void check());
  useEffect(() => {
    if (isBack) startCheck();
  }, [isBack]);
  useEffect(() => {
    if (isGone) startCheck();
  }, [isGone]);
}
