import { useEffect } from 'react';

import { hasSessionEnded } from '@/backend/session/sessionStatus';

import { useAppState } from '../app-state/useAppState';
import { socket } from '../backend-client';
import { useAppDispatch, useAppSelector } from '../store';
import { startReads } from './startReads';

/**
 * While the app or its live connection was away, it missed how the session went on. One that still
 * waited for the car may be over: nothing more would tell of it. One that the start couldn't read may
 * be running.
 */
export function useSessionOnReturn() {
  const dispatch = useAppDispatch();
  const { isAppStateBackToForeground } = useAppState();
  const isOpen = useAppSelector((state) => {
    const { isDue, select } = startReads.activeSession;
    const { data, isError } = select(state);
    const isUnderWay = !!data?.session && !hasSessionEnded(data.session.status);
    return isDue(state) && (isUnderWay || isError);
  });

  useEffect(() => {
    if (isOpen && isAppStateBackToForeground) dispatch(startReads.activeSession.askAgain());
  }, [dispatch, isOpen, isAppStateBackToForeground]);

  useEffect(() => {
    if (!isOpen) return;
    socket.onUserJoined = () => dispatch(startReads.activeSession.askAgain());
    return () => {
      socket.onUserJoined = undefined;
    };
  }, [dispatch, isOpen]);
}
