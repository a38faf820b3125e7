import {
  hasActiveRunningSession,
  selectCarsOnCable,
  useGetActiveSessionQuery,
} from '@/backend/session';
import { useIfSignedInOrGuest } from '@/core/authentication/useIfSignedIn';
import { useAppSelector } from '@/core/store';
import type { ChargingSessionSchema } from '@/platform/backend-client';

/**
 * Something of the driver's last charge as far as this run of the app knows it, running or not. Live
 * events come by the second: the caller is drawn anew only when one changes what it selects.
 */
export function useActiveSession<Selected extends object>(
  select: (session?: ChargingSessionSchema) => Selected,
) {
  return useGetActiveSessionQuery(undefined, {
    ...useIfSignedInOrGuest(),
    selectFromResult: ({ currentData }) => select(currentData?.session ?? undefined),
  });
}

const selectPlace = (session?: ChargingSessionSchema) => ({
  id: session?.id,
  evseId: session?.evseId,
  status: session?.status,
});

/**
 * Where the driver charges, and where his car may still be on the cable. Its user is drawn anew only when that or
 * the status changes, not as the charge runs.
 */
export function useChargePlace() {
  const activeSession = useActiveSession(selectPlace);
  const carsOnCable = useAppSelector(selectCarsOnCable);
  const hasRunningSession = hasActiveRunningSession(activeSession.status);
  return { activeSession, hasRunningSession, carsOnCable };
}
