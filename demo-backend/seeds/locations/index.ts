import type { DemoLocation } from './location';
import { specialLocations } from './special';

export type { DemoLocation } from './location';

/** By id. */
export const locations: Record<string, DemoLocation> = Object.fromEntries(
  [...specialLocations].map((location) => [location.id, location]),
);
