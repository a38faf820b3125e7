export const MapFiltersMenu = () => null;
