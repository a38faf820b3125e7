import { useGetActiveReservationQuery } from '@/backend/reservation';
import { useChargePlace } from '@/charging/session-control/useActiveSession';
import { onlyCurrentData } from '@/core/api';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';

import type { DriverState } from './evseRules';

export function useDriverState(): DriverState {
  const { currentData: activeReservation } = useGetActiveReservationQuery(undefined, {
    ...useIfSignedIn(),
    selectFromResult: onlyCurrentData,
  });
  return { ...useChargePlace(), activeReservation };
}
