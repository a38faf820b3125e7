import { useStore } from 'react-redux';

import { getLocationDetailsForPin, selectLocations, toIdsPayload } from '@/backend/map';
import type { RootState } from '@/core/store';
import type { Identifier } from '@/platform/backend-client';

import { useLocations } from './useLocations';

/** Gives what the app holds about a location, or else reads it and promises the answer. */
export function useFindLocation() {
  const { getState } = useStore<RootState>();
  const { fetchLocationsByIds } = useLocations();

  return (id: Identifier) =>
    getLocationDetailsForPin(id, selectLocations(getState())) ??
    fetchLocationsByIds(toIdsPayload([id]));
}
