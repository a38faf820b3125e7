import { useGetActiveReservationQuery } from '@/backend/reservation';
import { hasActiveRunningSession, useGetActiveSessionQuery } from '@/backend/session';
import { selectIsAdHoc, selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';

import type { DriverState } from './driverState';

/** Draws its component anew only when a charge begins, changes its status or ends, not as it runs. */
export function useDriverState(): DriverState {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const isAdHoc = useAppSelector(selectIsAdHoc);
  const { evseId, status } = useGetActiveSessionQuery(undefined, {
    skip: !isAuthenticated && !isAdHoc,
    selectFromResult: ({ currentData }) => ({
      evseId: currentData?.session?.evseId,
      status: currentData?.session?.status,
    }),
  });
  const { currentData: activeReservation } = useGetActiveReservationQuery(undefined, {
    skip: !isAuthenticated,
  });
  return {
    activeSession: { evseId, status },
    hasRunningSession: hasActiveRunningSession(status),
    activeReservation,
  };
}
