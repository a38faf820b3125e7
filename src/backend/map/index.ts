export * from './ClustersService';
export * from './getEvse';
export * from './mapActions';
export * from './MapFilters';
export * from './mapSlice';
export * from './pinRules';
