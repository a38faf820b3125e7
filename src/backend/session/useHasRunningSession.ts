import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';

import { useGetActiveSessionQuery } from './SessionEndpoints';
import { hasActiveRunningSession } from './sessionStatus';

/** Draws its component anew only when a charge begins or ends. */
export const useHasRunningSession = () =>
  useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData }) => ({
      isRunning: hasActiveRunningSession(currentData?.session?.status),
    }),
  }).isRunning;
