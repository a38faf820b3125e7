import { useEffect } from 'react';

import { hasSessionEnded } from '@/backend/session/hasSessionEnded';

import { useAppState } from '../app-state/useAppState';
import { socket } from '../backend-client';
import { useAppDispatch, useAppSelector } from '../store';
import { startReads } from './startReads';

/**
 * While the app or its live connection was away, it missed how the session went on. One that still
 * waited for the car may be over: nothing more would tell of it.
 */
export function useSessionOnReturn() {
  const dispatch = useAppDispatch();
  const { isAppStateBackToForeground } = useAppState();
  const isUnderWay = useAppSelector((state) => {
    const session = startReads.activeSession.selectData(state)?.session;
    return !!session && !hasSessionEnded(session.status);
  });

  useEffect(() => {
    if (isUnderWay && isAppStateBackToForeground) dispatch(startReads.activeSession.askAgain());
  }, [dispatch, isUnderWay, isAppStateBackToForeground]);

  useEffect(() => {
    if (!isUnderWay) return;
    socket.onUserJoined = () => dispatch(startReads.activeSession.askAgain());
    return () => {
      socket.onUserJoined = undefined;
    };
  }, [dispatch, isUnderWay]);
}
