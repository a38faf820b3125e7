import { useEffect } from 'react';

import { hasSessionEnded } from '@/backend/session/sessionStatus';

import { useOnReturn } from '../app-state/useAppState';
import { selectHasUser } from '../authentication/authenticationSlice';
import { socket } from '../backend-client';
import { useAppDispatch, useAppSelector } from '../store';
import { startReads } from './startReads';

const { select, askAgain } = startReads.activeSession;
const ASK_AGAIN_MS = 5000;

/**
 * While the app or its live connection was away, it missed how the session went on. One that still
 * waited for the car may be over: nothing more would tell of it. One that couldn't be read may be
 * running: it is asked for until somebody answers. Also of a driver whose country was reset: he charges on.
 */
export function useSessionOnReturn() {
  const dispatch = useAppDispatch();
  const isUnknown = useAppSelector((state) => selectHasUser(state) && select(state).isError);
  const isUnderWay = useAppSelector((state) => {
    const { session } = select(state).data ?? {};
    return selectHasUser(state) && !!session && !hasSessionEnded(session.status);
  });
  const isOpen = isUnknown || isUnderWay;

  useEffect(() => {
    if (!isUnknown) return;
    const timer = setTimeout(() => dispatch(askAgain()), ASK_AGAIN_MS);
    return () => clearTimeout(timer);
  }, [dispatch, isUnknown]);

  useOnReturn(() => {
    if (isOpen) dispatch(askAgain());
  });

  useEffect(() => {
    if (!isOpen) return;
    socket.onUserJoined = () => dispatch(askAgain());
    return () => {
      socket.onUserJoined = undefined;
    };
  }, [dispatch, isOpen]);
}
