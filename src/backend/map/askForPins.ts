import { mobileSDK } from '@/core/backend-client';
import type { PinSchema } from '@/platform/backend-client';

import { readPosition } from './ClustersService';
import type { MapFilters } from './MapFilters';
import type { MapBoundaries } from './mapSlice';

export interface PinsQuestion {
  mapBoundaries: MapBoundaries;
  mapFilters: MapFilters;
  isPinsAvailabilityEnabled?: boolean | null;
  /** As many pins as an answer holds at most. */
  limit?: number | null;
}

/** One answer. One that is full leaves out pins, and doesn't say so. */
export const askForPins = (question: PinsQuestion) => {
  const { mapFilters, isPinsAvailabilityEnabled, limit } = question;
  const { south, north, west, east } = readBox(question.mapBoundaries);
  return mobileSDK
    .locations()
    .getPins(
      south,
      north,
      west,
      east,
      limit ?? undefined,
      true,
      isPinsAvailabilityEnabled ?? undefined,
      mapFilters.current_type,
      mapFilters.plug_type,
      mapFilters.min_power,
      mapFilters.free_only,
      mapFilters.cable_only,
    );
};

export const isFull = (pins: unknown[], { limit }: Pick<PinsQuestion, 'limit'>) =>
  !!limit && pins.length >= limit;

/** Degrees from south to north. A higher map shows a country: parts of it lie in the sea. */
const REGION = 1;

/**
 * What the backend tells of a box. A full answer is followed by those about its four quarters, and in a city a
 * full one about a quarter by those about the parts of it that would look empty. What is on the map already
 * stays there until an answer that isn't full lacks it.
 */
export async function askForAllPins(question: PinsQuestion, getKnown: () => PinSchema[]) {
  const answer = await askForPins(question);
  if (!answer.pins || !isFull(answer.pins, question)) return answer;

  const askForParts = (boxes: MapBoundaries[]) =>
    Promise.all(
      boxes.map(async (mapBoundaries) => {
        // What is known of a part will do where it can't be read.
        const part = await askForPins({ ...question, mapBoundaries }).catch(() => undefined);
        return { mapBoundaries, pins: part?.pins };
      }),
    );
  const quarters = await askForParts(getQuarters(question.mapBoundaries));
  const { south, north } = readBox(question.mapBoundaries);
  const emptyParts = quarters.flatMap(({ mapBoundaries, pins = [] }) =>
    north - south < REGION && isFull(pins, question)
      ? getQuarters(mapBoundaries).filter((part) => !pins.some(isInBox(part)))
      : [],
  );
  const parts = [...quarters, ...(await askForParts(emptyParts))];

  const wholeParts = parts
    .filter(({ pins }) => pins && !isFull(pins, question))
    .map(({ mapBoundaries }) => isInBox(mapBoundaries));
  const known = [...getKnown().filter(isInBox(question.mapBoundaries)), ...answer.pins];
  const pins = [
    ...known.filter((pin) => !wholeParts.some((isInPart) => isInPart(pin))),
    ...parts.flatMap(({ pins: found = [] }) => found),
  ];
  // Of two about the same location the later one is the newer.
  return { pins: [...new Map(pins.map((pin) => [String(pin.id), pin])).values()] };
}

/** Its corners can come in either order. */
function readBox({ northEast, southWest }: MapBoundaries) {
  const latitudes = [northEast.latitude, southWest.latitude];
  const longitudes = [northEast.longitude, southWest.longitude];
  return {
    south: Math.min(...latitudes),
    north: Math.max(...latitudes),
    west: Math.min(...longitudes),
    east: Math.max(...longitudes),
  };
}

function getQuarters({ northEast, southWest }: MapBoundaries): MapBoundaries[] {
  const middle = {
    latitude: (northEast.latitude + southWest.latitude) / 2,
    longitude: (northEast.longitude + southWest.longitude) / 2,
  };
  return [northEast, southWest].flatMap(({ latitude }) =>
    [northEast, southWest].map(({ longitude }) => ({
      northEast: middle,
      southWest: { latitude, longitude },
    })),
  );
}

function isInBox(boundaries: MapBoundaries) {
  const { south, north, west, east } = readBox(boundaries);
  return ({ geo }: PinSchema) => {
    const { latitude, longitude } = readPosition(geo);
    return latitude >= south && latitude <= north && longitude >= west && longitude <= east;
  };
}
