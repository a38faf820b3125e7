/*
 * Picks the locations for the map, first by the box and then by the filters. A location passes if
 * a single one of its EVSEs meets all filters together.
 */
import type { EVSESchema } from '@/platform/backend-client';

import type { DemoLocation } from '../seeds/locations';
import { evsesOf, isFree } from '../world/evses';

interface Filters {
  currentType?: string;
  plugTypes?: string[];
  /** kW */
  minPower?: number;
  isFreeOnly?: boolean;
  isCableOnly?: boolean;
}

/**
 * A filter that is missing, false or 0 lets everything through. minPower is multiplied by 1000
 * before comparing: 22 needs a maxPower of at least 22,000, and an EVSE without one counts as 0.
 */
const fits = (evse: EVSESchema, filters: Filters) =>
  (!filters.currentType || evse.currentType === filters.currentType) &&
  (!filters.plugTypes || evse.connectors.some(({ icon }) => filters.plugTypes!.includes(icon!))) &&
  (!filters.minPower || (evse.maxPower ?? 0) >= filters.minPower * 1000) &&
  (!filters.isFreeOnly || isFree(evse)) &&
  // Only fast chargers bring their own cable.
  (!filters.isCableOnly || evse.currentType === 'dc');

/** Those in the box with an EVSE that fits all filters at once. */
export const findLocations = (
  locations: DemoLocation[],
  [south, north, west, east]: number[],
  filters: Filters,
) =>
  locations.filter((location) => {
    // The position is text with the latitude first, such as 52,5.
    const [latitude = 0, longitude = 0] = location.location.split(',').map(Number);
    const isInside =
      latitude >= south! && latitude <= north! && longitude >= west! && longitude <= east!;
    // Without an active filter the EVSEs aren't looked at, so a location that has none is found as
    // well.
    const isFiltered = Object.values(filters).some(Boolean);
    return isInside && (!isFiltered || evsesOf(location).some((evse) => fits(evse, filters)));
  });
