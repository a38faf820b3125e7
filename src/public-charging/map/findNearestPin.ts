/*
 * Goes once through the pins, reads each position from its text and keeps the one with the
 * smallest distance.
 */
import type { PinFeature } from '@/backend/map';
import { readPosition } from '@/backend/map/readPosition';
import type { Position } from '@/platform/location/types';

import { calculateDistance } from './distance';

/** Of equally near pins the first. */
export function findNearestPin(position: Position, pins: PinFeature[], units?: string | null) {
  // Infinity lets the first finite distance win, and tells at the end that there was none.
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
    // With the distances 5, 2 and 2 the second pin stays.
    if (distance < nearest.distance) nearest = { latitude, longitude, distance };
  }
  return nearest.distance === Infinity ? undefined : nearest;
}
