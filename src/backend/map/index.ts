export * from './ClustersService';
export * from './getEvse';
export * from './mapActions';
export type { MapFilters } from './MapFilters';
export { MapFiltersStorage } from './MapFiltersStorage';
export * from './mapSlice';
export { mapToLocationsObj } from './mapToLocationsObj';
export * from './pinRules';
export { toIdsPayload } from './toIdsPayload';
