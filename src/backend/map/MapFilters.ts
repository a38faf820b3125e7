import { Storage, StorageKeyEnum } from '@/core/storage';
import type { ConnectorTypeEnum, ElectricityTypeEnum } from '@/platform/backend-client';

/** What a charge point must have to be on the map. A missing field asks for nothing. */
export interface MapFilters {
  /** Missing when both will do. */
  current_type?: ElectricityTypeEnum;
  plug_type?: ConnectorTypeEnum[];
  /** kW */
  min_power?: number;
  free_only?: true;
  cable_only?: true;
}

const { MAP_FILTERS } = StorageKeyEnum;

export const MapFiltersStorage = {
  getMapFilters: () => Storage.getRecord<MapFilters>(MAP_FILTERS),
  setMapFilters: (filters: MapFilters) => Storage.set(MAP_FILTERS, filters),
  deleteMapFilters: () => Storage.delete(MAP_FILTERS),
};
