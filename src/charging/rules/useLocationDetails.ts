import { useCallback, useEffect, useState } from 'react';

import { getLocationDetailsForPin, selectLocations, toIdsPayload } from '@/backend/map';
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
  const [isReadingAgain, setIsReadingAgain] = useState(false);
  const isWanted = !!locationId && !locationDetails;
  const hasLocationError = isWanted && unreadableId === locationId;

  const read = useCallback(() => {
    // The backend leaves out what it doesn't know.
    const report = (location?: object) => {
      if (!location) setUnreadableId(locationId ?? undefined);
    };
    return fetchLocationsByIds(toIdsPayload([String(locationId)])).then(report, () => report());
  }, [fetchLocationsByIds, locationId]);
  useEffect(() => {
    if (isWanted) void read();
  }, [isWanted, read]);

  return {
    locationDetails,
    isLoadingLocationDetails: isReadingAgain || (isWanted && !hasLocationError),
    hasLocationError,
    /** Reads it anew, also when it is held: it may lack what the caller looks for. */
    async fetchLocation() {
      if (!locationId) return;
      setUnreadableId(undefined);
      setIsReadingAgain(true);
      await read();
      setIsReadingAgain(false);
    },
  };
}
