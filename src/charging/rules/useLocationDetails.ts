import { useCallback, useEffect, useState } from 'react';

import { getLocationDetailsForPin, selectLocations } from '@/backend/map';
import { useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';
import { useLocations } from '@/public-charging/map/useLocations';

/** A location by its id. What the app doesn't hold yet, or no longer, is read by itself. */
export function useLocationDetails(locationId?: Identifier | null) {
  const { fetchLocationsByIds } = useLocations();
  const locationDetails = useAppSelector((state) =>
    getLocationDetailsForPin(locationId, selectLocations(state)),
  );
  const [unreadableId, setUnreadableId] = useState<Identifier>();
  const isWanted = !!locationId && !locationDetails;
  const hasLocationError = isWanted && unreadableId === locationId;

  const read = useCallback(() => {
    if (!isWanted) return;
    // The backend leaves out what it doesn't know.
    const report = (location?: object) => !location && setUnreadableId(locationId);
    fetchLocationsByIds({ [locationId]: '' as const }).then(report, () => report());
  }, [fetchLocationsByIds, isWanted, locationId]);
  useEffect(read, [read]);

  return {
    locationDetails,
    isLoadingLocationDetails: isWanted && !hasLocationError,
    hasLocationError,
    fetchLocation() {
      setUnreadableId(undefined);
      read();
    },
  };
}
