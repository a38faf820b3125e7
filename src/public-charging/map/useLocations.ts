import { useCallback, useMemo } from 'react';

import {
  ClustersService,
  fetchLocations,
  fetchPins,
  type MapBoundaries,
  type MapFilters,
  type PinFeature,
} from '@/backend/map';
import { useSettings } from '@/core/settings/useSettings';
import { useAppDispatch, type AppDispatch } from '@/core/store';
import type { Position } from '@/platform/location/types';

import { findNearestPin } from './distance';
import { centerOnCoordinate, zoomOnCoordinates } from './regions';

const createOperations = (dispatch: AppDispatch) => ({
  fetchPins: async (
    mapBoundaries: MapBoundaries,
    mapFilters: MapFilters,
    isPinsAvailabilityEnabled?: boolean | null,
    limit?: number | null,
  ) => {
    const question = { mapBoundaries, mapFilters, isPinsAvailabilityEnabled, limit };
    return (await dispatch(fetchPins(question)).unwrap()) ?? [];
  },

  /** Puts locations with their tariffs into the store, and gives the first. */
  fetchLocationsByIds: async (locations: Record<string, ''>) => {
    const answer = await dispatch(fetchLocations({ locations })).unwrap();
    return answer?.locations?.[0];
  },
});

const { getClusteredLocations, getClusterExpansion, getClusterPoints, zoomLevel } = ClustersService;

/** The map's data and geometry. Only `geNearestPinLocation` changes, with the units. */
export function useLocations() {
  const dispatch = useAppDispatch();
  const { defaultUnits } = useSettings();
  const operations = useMemo(() => createOperations(dispatch), [dispatch]);
  const geNearestPinLocation = useCallback(
    (position: Position, pins: PinFeature[]) => findNearestPin(position, pins, defaultUnits),
    [defaultUnits],
  );
  return {
    ...operations,
    geNearestPinLocation,
    getClusteredLocations,
    getClusterExpansion,
    getClusterPoints,
    getZoomLevel: zoomLevel,
    zoomOnCoordinates,
    centerOnCoordinate,
  };
}
