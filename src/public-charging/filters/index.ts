export { MapFiltersMenu } from './MapFiltersMenu';
export { FILTER_POWER_MAX_VALUE } from './PowerFilterController';
export { useMapFilters } from './useMapFilters';
