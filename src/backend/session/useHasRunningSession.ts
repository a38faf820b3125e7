import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';

import { selectOthers } from './carsOnCable';
import { useGetActiveSessionQuery } from './SessionEndpoints';
import { hasActiveRunningSession } from './sessionStatus';

/** Draws its component anew only when a charge begins or ends. */
export function useHasRunningSession() {
  const { isRunning, shownId } = useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData }) => {
      const { id, status } = currentData?.session ?? {};
      return {
        isRunning: hasActiveRunningSession(status),
        shownId: id,
      };
    },
  });
  // Another car's goes on while the one on show waits for its car, or has ended.
  const isOtherRunning = useAppSelector(
    (state) => !!shownId && selectOthers(state, shownId).some(({ startedAt }) => startedAt),
  );
  return isRunning || isOtherRunning;
}
