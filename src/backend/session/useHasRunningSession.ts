import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';

import { selectOthers } from './carsOnCable';
import { useGetActiveSessionQuery } from './SessionEndpoints';
import { hasActiveRunningSession, hasSessionEnded } from './sessionStatus';

/** Draws its component anew only when a charge begins or ends. */
export function useHasRunningSession() {
  const { isRunning, endedId } = useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData }) => {
      const { id, status } = currentData?.session ?? {};
      return {
        isRunning: hasActiveRunningSession(status),
        endedId: hasSessionEnded(status) ? id : undefined,
      };
    },
  });
  // Another car's takes the place of the one that has ended as soon as it is read.
  const isNextRunning = useAppSelector(
    (state) => !!endedId && selectOthers(state, endedId).some(({ startedAt }) => startedAt),
  );
  return isRunning || isNextRunning;
}
