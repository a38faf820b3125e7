import { useEffect, useEffectEvent, useRef } from 'react';

import { isSameId } from '@/backend/isSameId';
import { isWaiting, type CarOnCable } from '@/backend/session';
import { useOpenSummary } from '@/charging/session-summary/useOpenSummary';
import { SessionStatusEnum, type Identifier } from '@/platform/backend-client';

/** The phone is in a pocket while the driver plugs in, and may stay there until the car is full. */
export function useMissedEnd(isFocused: boolean, { id, status }: Partial<CarOnCable> = {}) {
  const awaitedId = useRef<Identifier>(undefined);
  useEffect(() => {
    if (status && isWaiting(status)) awaitedId.current = id;
  }, [id, status]);

  const openSummary = useOpenSummary();
  const showMissed = useEffectEvent(() => {
    if (id && isSameId(awaitedId.current, id)) openSummary(id);
  });
  const hasFinished = status === SessionStatusEnum.Finished;
  useEffect(() => {
    if (isFocused && hasFinished) showMissed();
  }, [isFocused, hasFinished]);
}
