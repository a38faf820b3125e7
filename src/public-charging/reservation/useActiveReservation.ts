import { useGetLocationByEvseIdentifierQuery } from '@/backend/locations';
import { useGetActiveReservationQuery } from '@/backend/reservation';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppSelector } from '@/core/store';
import { ReservationStatus } from '@/platform/backend-client';

const { Active, Queued } = ReservationStatus;

/** The charge point that is kept for the driver, or that he queues for. */
export function useActiveReservation() {
  const isAuthenticated = useAppSelector(selectIsAuthenticated);
  const { currentData: activeReservation } = useGetActiveReservationQuery(undefined, {
    skip: !isAuthenticated,
  });
  const { evseIdentifier, status } = activeReservation ?? {};
  const { currentData: place } = useGetLocationByEvseIdentifierQuery(evseIdentifier ?? '', {
    skip: !evseIdentifier,
  });
  return {
    activeReservation,
    hasActiveReservation: status === Active || status === Queued,
    locationId: place?.locations?.[0]?.id,
  };
}
