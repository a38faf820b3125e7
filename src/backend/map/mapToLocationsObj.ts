import type { LocationsResultSchema } from '@/platform/backend-client';

/** Locations and tariffs as the store holds them. Charge points write a tariff's id as text or number. */
export const mapToLocationsObj = ({ locations, tariffs }: LocationsResultSchema) => ({
  locationsObj: Object.fromEntries((locations ?? []).map((location) => [location.id, location])),
  tariffsObj: Object.fromEntries(
    (tariffs ?? []).map((tariff) => [parseInt(String(tariff.id), 10), tariff]),
  ),
});
