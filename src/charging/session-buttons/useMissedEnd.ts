import { useEffect, useEffectEvent, useRef } from 'react';

import { isSameId } from '@/backend/isSameId';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import type { Identifier } from '@/platform/backend-client';

/** The phone is in a pocket while the driver plugs in, and may stay there until the car is full. */
export function useMissedEnd(isFocused: boolean, waitingId?: Identifier, finishedId?: Identifier) {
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
