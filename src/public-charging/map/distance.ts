/*
 * Measures distances from a position, for one place or to find the nearest of many pins. Both
 * functions leave the sum to calculateDistance, in the units they are given, and use Infinity for
 * a distance that isn't known.
 */
import type { PinFeature } from '@/backend/map';
import { readPosition } from '@/backend/map/ClustersService';
import type { Position } from '@/platform/location/types';
import { calculateDistance } from '@/shared/numbers/distance';

/** Infinite when the way is not known. */
export function distanceFromUser(
  [longitude = NaN, latitude = NaN]: number[],
  userPosition: Position | null | undefined,
  units?: string | null,
) {
  const isKnown = userPosition?.latitude && userPosition.longitude;
  // An empty list of coordinates has become NaN by the defaults above and ends here.
  if (!isKnown || Number.isNaN(longitude) || Number.isNaN(latitude)) return Infinity;
  return calculateDistance(
    latitude,
    longitude,
    userPosition.latitude,
    userPosition.longitude,
    units,
  );
}

/** Of equally near pins the first. */
export function findNearestPin(
  position: Position,
  pins: Pick<PinFeature, 'properties'>[],
  units?: string | null,
) {
  // Any finite distance beats this start.
  let nearest = { latitude: 0, longitude: 0, distance: Infinity };
  for (const { properties } of pins) {
    if (!properties) continue;
    const { latitude, longitude } = readPosition(properties.geo);
    const distance = calculateDistance(
      position.latitude,
      position.longitude,
      latitude,
      longitude,
      units,
    );
    // Of the distances 3, 2 and 2 the second is kept. NaN is never smaller, so it can't win.
    if (distance < nearest.distance) nearest = { latitude, longitude, distance };
  }
  // Reached with Infinity when the list is empty or no distance was finite.
  return nearest.distance === Infinity ? undefined : nearest;
}
