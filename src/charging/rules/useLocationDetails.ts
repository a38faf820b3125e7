import { useCallback, useEffect, useState } from 'react';

import {
  fetchLocations,
  getLocationDetailsForPin,
  selectLocations,
  toIdsPayload,
} from '@/backend/map';
import { useAppDispatch, useAppSelector } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

import { useFreshLocations } from './useFreshLocations';

/**
 * A location by its id. What the app doesn't hold yet, or no longer, is read by itself, and read anew as long as
 * it is on show.
 */
export function useLocationDetails(locationId?: Identifier | null, isOnShow = true) {
  const dispatch = useAppDispatch();
  const locationDetails = useAppSelector((state) =>
    getLocationDetailsForPin(locationId, selectLocations(state)),
  );
  const [failure, setFailure] = useState<{ id?: Identifier | null; isUnknown: boolean }>();
  const [isReadingAgain, setIsReadingAgain] = useState(false);
  const isWanted = !!locationId && !locationDetails;
  const hasLocationError = isWanted && failure?.id === locationId;

  const read = useCallback(() => {
    // The backend leaves out what it doesn't know.
    const report = (answer?: { locations?: unknown[] }) => {
      if (!answer?.locations?.length) setFailure({ id: locationId, isUnknown: !!answer });
    };
    const locations = toIdsPayload([String(locationId)]);
    return dispatch(fetchLocations({ locations }))
      .unwrap()
      .then(report, () => report());
  }, [dispatch, locationId]);
  useEffect(() => {
    if (isWanted) void read();
  }, [isWanted, read]);
  useFreshLocations(locationId && isOnShow ? [locationId] : []);

  return {
    locationDetails,
    isLoadingLocationDetails: isReadingAgain || (isWanted && !hasLocationError),
    hasLocationError,
    /** No further try will bring it. */
    isLocationUnknown: hasLocationError && failure.isUnknown,
    /** Reads it anew, also when it is held: it may lack what the caller looks for. */
    async fetchLocation() {
      if (!locationId) return;
      setFailure(undefined);
      setIsReadingAgain(true);
      await read();
      setIsReadingAgain(false);
    },
  };
}
