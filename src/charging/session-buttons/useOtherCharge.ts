import { useEffect } from 'react';

import { hasSessionEnded, isWaiting, openCharge, type CarOnCable } from '@/backend/session';
import { isSameId } from '@/backend/isSameId';
import { useAppDispatch } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

/**
 * Of two cars that charge the app shows the one whose charge point he opens. Tells whether there is another, or one
 * that waits for its car.
 */
export function useOtherCharge(car?: CarOnCable, shownId?: Identifier, isFocused?: boolean) {
  const dispatch = useAppDispatch();
  // Where the backend names no charge at all, none waits any more.
  const isOther = !!car && !!shownId && !hasSessionEnded(car.status) && !isSameId(car.id, shownId);
  const isAwaited = isOther && isWaiting(car.status);
  const otherId = isOther && !isAwaited ? car.id : undefined;
  useEffect(() => {
    if (isFocused && otherId) void dispatch(openCharge(otherId)).catch(() => {});
  }, [dispatch, isFocused, otherId]);
  return { isRunning: !!otherId, isAwaited };
}
