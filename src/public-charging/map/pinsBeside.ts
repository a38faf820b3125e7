import type { MapBoundaries } from '@/backend/map';
import type { PinSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location/types';

import { findNearestPin } from './distance';

/** In kilometres to each side of the place. */
const NEARBY = 5;
const WIDEST = 390;
const QUESTIONS = 6;

const KM_PER_DEGREE = 111.19;

function getBoxAround({ latitude, longitude }: Position, reach: number): MapBoundaries {
  const up = reach / KM_PER_DEGREE;
  const aside = up / Math.cos((latitude * Math.PI) / 180);
  return {
    northEast: { latitude: latitude + up, longitude: longitude + aside },
    southWest: { latitude: latitude - up, longitude: longitude - aside },
  };
}

interface Search {
  ask: (box: MapBoundaries) => Promise<PinSchema[]>;
  /** An answer that is leaves out others, maybe the nearest. */
  isFull: (pins: PinSchema[]) => boolean;
}

/** Pins around a place, the nearest among them: as far as six questions tell. */
export async function findPinsBeside(place: Position, { ask, isFull }: Search) {
  const measure = (pins: PinSchema[]) =>
    findNearestPin(
      place,
      pins.map((properties) => ({ properties })),
      'metric',
    )?.distance ?? Infinity;

  let found: PinSchema[] = [];
  let distance = Infinity;
  /** How far nothing is, and how far there is too much. */
  let empty = 0;
  let crowded = Infinity;
  let reach = NEARBY;
  for (let question = 0; question < QUESTIONS; question++) {
    const pins = await ask(getBoxAround(place, reach));
    if (measure(pins) <= distance) [found, distance] = [pins, measure(pins)];
    if (isFull(pins)) crowded = reach;
    // A corner of the box is farther away than its sides.
    else if (distance <= reach * 1.001 || reach >= WIDEST) break;
    else empty = reach;
    // With nothing nearby the widest question comes next: its answer holds all that a small operator has.
    const between = empty ? Math.sqrt(empty * crowded) : crowded / 2;
    reach = Math.min(distance, between, WIDEST);
  }
  return found;
}
