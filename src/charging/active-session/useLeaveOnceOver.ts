import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { isSameId } from '@/backend/isSameId';
import { hasSessionEnded, isOver, isWaiting, selectCarsOnCable } from '@/backend/session';
import type { useBoostSession } from '@/charging/session-control';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { useNavigate } from '@/core/navigation/useNavigate';
import { useAppSelector, type RootState } from '@/core/store';
import type { ChargingSessionSchema, Identifier } from '@/platform/backend-client';

import { useCheckForCompletedSession } from './useCheckForCompletedSession';

/** Leads from a charge that is over to its summary, also when nothing has told of its end. */
export function useLeaveOnceOver(
  session: Partial<Pick<ChargingSessionSchema, 'id' | 'status' | 'evseId'>>,
  { boosting, reset }: { boosting: ReturnType<typeof useBoostSession>; reset: () => void },
) {
  const { id, status, evseId } = session;
  const isFocused = useIsFocused();
  const openSummary = useOpenSummary();
  const leave = (sessionId: Identifier) => {
    reset();
    openSummary(sessionId);
  };
  useCheckForCompletedSession(isFocused, session, leave);

  const leaveNow = useEffectEvent(leave);
  // A guest's login can end before his charge does.
  const hasUser = useAppSelector(selectHasUser);
  const { navigateToMap } = useNavigate();
  const leaveToMap = useEffectEvent(navigateToMap);
  useEffect(() => {
    if (isFocused && !hasUser) leaveToMap();
  }, [isFocused, hasUser]);

  // A boost can end one charge to begin the next: that is the driver's.
  const isDue = isFocused && isOver(status) && !boosting.isLoadingUpdateSession;
  useEffect(() => {
    if (isDue && id) leaveNow(id);
  }, [isDue, id]);

  // While another car of his goes on elsewhere, that is what the backend names. On the same cable it is a boost.
  const { getState } = useStore<RootState>();
  const last = useRef<typeof session>({});
  const showEndOfLast = useEffectEvent(() => {
    const { id: lastId, evseId: lastEvseId } = last.current;
    last.current = { id, evseId };
    if (!isFocused || !lastId || !id || isSameId(lastId, id) || lastEvseId === evseId) return;
    // He has opened the other one, and this one goes on. A start that waits for its car he would end unawares.
    const car = lastEvseId && selectCarsOnCable(getState())[lastEvseId];
    const goesOn = isSameId(car?.id, lastId) && !hasSessionEnded(car?.status);
    if (goesOn && !isWaiting(status)) return;
    leave(lastId);
  });
  useEffect(() => showEndOfLast(), [id, evseId]);
}
