import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { hasActiveRunningSession, selectGuestCharge } from '@/backend/session';
import { useActiveSession } from '@/charging/session-control/useActiveSession';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import { selectIsAdHoc } from '@/core/authentication/authenticationSlice';
import { useAppSelector, type RootState } from '@/core/store';
import {
  SessionStatusEnum,
  type ChargingSessionSchema,
  type Identifier,
} from '@/platform/backend-client';

import { useClearTheWay } from '../useClearTheWay';

const selectStage = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  isRunning: hasActiveRunningSession(session?.status),
  isFinished: session?.status === SessionStatusEnum.Finished,
});

/** Guests have no history to look a charge up in: its end shows them what they paid, wherever they are. */
export function useSummaryOfGuest() {
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { getState } = useStore<RootState>();
  const { id, isRunning, isFinished } = useActiveSession(selectStage);
  const clearTheWay = useClearTheWay();
  const openSummary = useOpenSummary();
  const runningId = useRef<Identifier>(undefined);

  const follow = useEffectEvent(() => {
    // Nobody may have told of the end: then there is just no charge any more. Or he has come back to pay.
    const { isUnpaid, sessionId } = selectGuestCharge(getState()) ?? {};
    const endedId = isFinished ? id : (runningId.current ?? (isUnpaid ? sessionId : undefined));
    runningId.current = isRunning ? id : undefined;
    if (!isAdHoc || isRunning || !endedId) return;
    clearTheWay();
    openSummary(endedId);
  });
  useEffect(() => follow(), [id, isRunning, isFinished]);
}
