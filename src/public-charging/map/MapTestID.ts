/**
 * Names the toast about missing location permission for lookups by test ID.
 */
export const MapTestID = { NO_LOCATION_PERMISSION_TOAST: 'no-location-permission' } as const;
