import { useEffect } from 'react';

import { selectGuestCharge } from '@/backend/session/guestCharge';

import { useAppDispatch, useAppSelector } from '../store';
import { startReads } from './startReads';

const ASK_AGAIN_MS = 5000;

/** Asks what has become of a guest's start whose answer got lost, or came while the app was closed. */
export function useStartOfGuest() {
  const dispatch = useAppDispatch();
  const isOnItsWay = useAppSelector((state) => {
    const charge = selectGuestCharge(state);
    return !!charge && charge.sessionId === undefined;
  });

  useEffect(() => {
    if (!isOnItsWay) return undefined;
    const timer = setInterval(() => dispatch(startReads.guestSession.askAgain()), ASK_AGAIN_MS);
    return () => clearInterval(timer);
  }, [dispatch, isOnItsWay]);
}
