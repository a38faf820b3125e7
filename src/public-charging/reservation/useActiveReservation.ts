import { useEffect, useEffectEvent } from 'react';

import { useGetLocationByEvseIdentifierQuery } from '@/backend/locations/LocationEndpoints';
import { useGetActiveReservationQuery, whenKept } from '@/backend/reservation';
import { useAppState } from '@/core/app-state/useAppState';
import { useIfSignedIn } from '@/core/authentication/useIfSignedIn';
import { useNetworkConnection } from '@/shared';

/** The charge point that is kept for the driver, or that he queues for. */
export function useActiveReservation() {
  const { currentData: activeReservation, refetch } = useGetActiveReservationQuery(
    undefined,
    useIfSignedIn(),
  );
  const { evseId, evseIdentifier } = activeReservation ?? {};
  const hasActiveReservation = !!whenKept({ id: evseId }, activeReservation);
  const { currentData: place } = useGetLocationByEvseIdentifierQuery(evseIdentifier ?? '', {
    skip: !evseIdentifier,
  });

  // Its end, or its turn in the queue, may have passed unheard.
  const { isAppStateBackToForeground } = useAppState();
  const { isOnline, wasOffline } = useNetworkConnection();
  const isBack = isOnline && (isAppStateBackToForeground || wasOffline);
  const readAgain = useEffectEvent(() => {
    if (hasActiveReservation) void refetch();
  });
  useEffect(() => {
    if (isBack) readAgain();
  }, [isBack]);

  return {
    activeReservation,
    hasActiveReservation,
    locationId: place?.locations?.[0]?.id,
  };
}
