export { askForPins, isFull, type PinsQuestion } from './askForPins';
export * from './ClustersService';
export * from './getEvse';
export * from './mapActions';
export * from './MapFilters';
export * from './mapSlice';
export * from './pinRules';
export { readPins } from './readPins';
