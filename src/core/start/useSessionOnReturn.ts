import { useEffect } from 'react';

import { hasActiveRunningSession } from '@/backend/session/hasActiveRunningSession';

import { useAppState } from '../app-state/useAppState';
import { socket } from '../backend-client';
import { useAppDispatch, useAppSelector } from '../store';
import { startReads } from './startReads';

/** While the app or its live connection was away, it missed how the running session went on. */
export function useSessionOnReturn() {
  const dispatch = useAppDispatch();
  const { isAppStateBackToForeground } = useAppState();
  const isRunning = useAppSelector((state) =>
    hasActiveRunningSession(startReads.activeSession.selectData(state)?.session?.status),
  );

  useEffect(() => {
    if (isRunning && isAppStateBackToForeground) dispatch(startReads.activeSession.askAgain());
  }, [dispatch, isRunning, isAppStateBackToForeground]);

  useEffect(() => {
    if (!isRunning) return;
    socket.onUserJoined = () => dispatch(startReads.activeSession.askAgain());
    return () => {
      socket.onUserJoined = undefined;
    };
  }, [dispatch, isRunning]);
}
