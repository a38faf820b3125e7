import { useEffect } from 'react';

import { readOther, selectCarsOnCable, selectOthers } from '@/backend/session';
import { askToReadAgain, useActiveSession } from '@/charging/session-control';
import { isDeclined } from '@/core/api';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';
import { useNetworkConnection } from '@/shared/screen-container/useNetworkConnection';

const selectId = (session?: ChargingSessionSchema) => ({ id: session?.id });

/** The charge at a charge point, given by its `identifier`, while the app shows that of another car of the driver's. */
export function useOther(place: string) {
  const { id: shownId } = useActiveSession(selectId);
  const car = useAppSelector((state) => {
    const here = selectCarsOnCable(state)[place];
    return selectOthers(state, shownId).find((other) => other === here);
  });
  // Until its car comes there is nothing to see, and the one on show goes on.
  const runningId = car?.startedAt ? car.id : undefined;
  // Where the backend names no charge at all, none waits any more.
  return { isWaiting: !!shownId && !!car && !runningId, runningId };
}

/** Shows it once he has opened its charge point. */
export function useOtherCharge(place: string, isFocused: boolean) {
  const dispatch = useAppDispatch();
  const { isOnline } = useNetworkConnection();
  const { isWaiting, runningId } = useOther(place);

  useEffect(() => {
    if (!isFocused || !isOnline || !runningId) return undefined;
    let hasLeft = false;
    const open = () =>
      dispatch(readOther(runningId, () => !hasLeft)).catch((failure) => {
        if (!hasLeft && !isDeclined(failure)) dispatch(askToReadAgain(() => void open()));
      });
    void open();
    return () => {
      hasLeft = true;
    };
  }, [dispatch, isFocused, isOnline, runningId]);

  return { isWaiting, isRunning: !!runningId };
}
