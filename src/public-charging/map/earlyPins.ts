import {
  ClustersService,
  fetchPins,
  selectMapFilters,
  type MapRegion,
  type PinFeature,
} from '@/backend/map';
import type { AppDispatch, RootState } from '@/core/store';
import type { GlobalSettingsSchema } from '@/platform/backend-client';
import { devicePosition } from '@/platform/location';

import { getBoundaries, getRegionAt, zooms } from './regions';

interface Early {
  reading: Promise<PinFeature[] | undefined>;
  pins?: PinFeature[];
}
let early: Early | undefined;

/** What the map would ask for first is asked for before it is drawn. Nobody is asked for his position. */
export const readEarlyPins =
  (settings: GlobalSettingsSchema) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { isPinsAvailabilityEnabled, pinsLimit: limit } = settings.features?.pins ?? {};
    const ask = async () => {
      if (!(await devicePosition.hasPermission())) return undefined;
      const { latitude, longitude } = await devicePosition.read();
      const mapBoundaries = getBoundaries(getRegionAt([longitude, latitude], zooms.user));
      const mapFilters = selectMapFilters(getState());
      const question = { mapBoundaries, mapFilters, isPinsAvailabilityEnabled, limit };
      return dispatch(fetchPins(question)).unwrap();
    };
    const read: Early = { reading: ask().catch(() => undefined) };
    early = read;
    void read.reading.then((pins) => {
      read.pins = pins;
    });
  };

/** Waits for what is still on its way, unless the map shows less by now than was asked for. */
export function awaitEarlyPins(shown: MapRegion) {
  const taken = early;
  early = undefined;
  return ClustersService.zoomLevel(shown) <= zooms.user ? taken?.reading : undefined;
}

/** What is there by now. */
export function takeEarlyPins() {
  const pins = early?.pins;
  if (pins) early = undefined;
  return pins;
}
