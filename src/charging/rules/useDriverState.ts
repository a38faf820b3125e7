import { useGetActiveReservationQuery } from '@/backend/reservation';
import { hasActiveRunningSession } from '@/backend/session';
import { useActiveSession } from '@/charging/session-control/useActiveSession';
import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import type { ChargingSessionSchema } from '@/platform/backend-client';

import type { DriverState } from './evseRules';

const selectPlace = (session?: ChargingSessionSchema) => ({
  evseId: session?.evseId,
  status: session?.status,
});

/** Draws its component anew only when a charge begins, changes its status or ends, not as it runs. */
export function useDriverState(): DriverState {
  const { evseId, status } = useActiveSession(selectPlace);
  const { currentData: activeReservation } = useGetActiveReservationQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  return {
    activeSession: { evseId, status },
    hasRunningSession: hasActiveRunningSession(status),
    activeReservation,
  };
}
