import {
  resetMapFilters,
  selectMapBoundaries,
  setMapFilters,
  type MapFilters,
} from '@/backend/map';
import { useSettings } from '@/core/settings/useSettings';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useLocations } from '@/public-charging/map/useLocations';

/** Both fail when the map can't be read with the new filters, and then the old ones stay in force. */
export function useMapFilters() {
  const dispatch = useAppDispatch();
  const { fetchPins } = useLocations();
  const mapBoundaries = useAppSelector(selectMapBoundaries);
  const { pins } = useSettings().features ?? {};

  async function readMap(mapFilters: MapFilters) {
    // A map that hasn't been read yet will be read with what is stored.
    if (!mapBoundaries) return;
    const { isPinsAvailabilityEnabled, pinsLimit } = pins ?? {};
    await fetchPins(mapBoundaries, mapFilters, isPinsAvailabilityEnabled, pinsLimit);
  }

  return {
    async updateFilters(filters: MapFilters) {
      await readMap(filters);
      dispatch(setMapFilters(filters));
    },
    async resetFilters() {
      await readMap({});
      dispatch(resetMapFilters());
    },
  };
}
