import type { Handlers } from './Handlers';

export const locations: Handlers<'locations'> = {
  getPins: () => ({ pins: [] }),
  getPinById: () => ({ pins: [] }),
  createLocations: () => ({ locations: [], tariffs: [] }),
  createPinImages: () => ({}),
  getFilters: ({ world }) => world.data.filters,
  getLocationWithEVSEIdentifierById: () => ({ locations: [], tariffs: [] }),
};
