import type { MapBoundaries } from '@/backend/map';
import type { PinSchema } from '@/platform/backend-client';
import type { Position } from '@/platform/location/types';

import { findNearestPin } from './distance';

/** In kilometres to each side of the place. */
const NEARBY = 5;
const WIDEST = 390;
/** Where there are more pins than an answer holds. */
const CLOSE = 3;
/** Where there is nothing, the next question reaches so many times as far. */
const GROWTH = 4;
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
  /** A full answer, if there is one. */
  known?: PinSchema[];
}

/** Pins around a place, the nearest among them: as far as six questions tell. */
export async function findPinsBeside(place: Position, { ask, isFull, known = [] }: Search) {
  const measure = (pins: PinSchema[]) =>
    findNearestPin(
      place,
      pins.map((properties) => ({ properties })),
      'metric',
    )?.distance ?? Infinity;

  let found = known;
  let distance = measure(known);
  /** How far nothing is, and how far there is too much. */
  let empty = 0;
  let crowded = Infinity;
  let reach = known.length ? Math.min(distance, CLOSE) : NEARBY;
  for (let question = 0; question < QUESTIONS; question++) {
    const pins = await ask(getBoxAround(place, reach));
    if (measure(pins) <= distance) [found, distance] = [pins, measure(pins)];
    if (isFull(pins)) {
      crowded = reach;
      reach = distance < reach / 2 ? distance : (empty + reach) / 2;
      continue;
    }
    // A corner of the box is farther away than its sides.
    if (distance <= reach * 1.001 || reach >= WIDEST) break;
    empty = reach;
    reach = Math.min(distance, empty * GROWTH, (empty + crowded) / 2, WIDEST);
  }
  return found;
}
