/*
 * Reads, replaces and deletes the map's filters in Storage, all three under the one key
 * MAP_FILTERS.
 */
import { Storage, StorageKeyEnum } from '@/core/storage';

import type { MapFilters } from './MapFilters';

const { MAP_FILTERS } = StorageKeyEnum;

export const MapFiltersStorage = {
  getMapFilters: () => Storage.getKey<MapFilters>(MAP_FILTERS),
  setMapFilters: (filters: MapFilters) => Storage.set(MAP_FILTERS, filters),
  deleteMapFilters: () => Storage.delete(MAP_FILTERS),
};
