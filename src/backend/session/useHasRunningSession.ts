import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';

import { useGetActiveSessionQuery } from './SessionEndpoints';
import { hasActiveRunningSession } from './sessionStatus';

/** Draws its component anew only when a charge begins or ends. */
export function useHasRunningSession() {
  const { isRunning } = useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData }) => ({
      isRunning: hasActiveRunningSession(currentData?.session?.status),
    }),
  });
  return isRunning;
}
