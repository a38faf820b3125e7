import type { DemoLocation } from './location';
import { ordinaryLocations } from './ordinary';
import { specialLocations } from './special';

export type { DemoLocation } from './location';

/** By id. */
export const locations: Record<string, DemoLocation> = Object.fromEntries(
  [...specialLocations, ...ordinaryLocations].map((location) => [location.id, location]),
);
