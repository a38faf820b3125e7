import { useEffect, useEffectEvent, useRef } from 'react';

import { isSameId } from '@/backend/isSameId';
import { isWaiting, selectCarsOnCable } from '@/backend/session';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import { useAppSelector } from '@/core/store';
import { SessionStatusEnum, type Identifier } from '@/platform/backend-client';

/** The phone is in a pocket while the driver plugs in, and may stay there until the car is full. */
export function useMissedEnd(place: string, isFocused: boolean) {
  const { id, status } = useAppSelector(selectCarsOnCable)[place] ?? {};
  const waitingId = status && isWaiting(status) ? id : undefined;
  const finishedId = status === SessionStatusEnum.Finished ? id : undefined;
  const awaitedId = useRef<Identifier>(undefined);
  useEffect(() => {
    if (waitingId) awaitedId.current = waitingId;
  }, [waitingId]);

  const openSummary = useOpenSummary();
  const showMissed = useEffectEvent((id: Identifier) => {
    if (isSameId(awaitedId.current, id)) openSummary(id);
  });
  useEffect(() => {
    if (isFocused && finishedId) showMissed(finishedId);
  }, [isFocused, finishedId]);
}
