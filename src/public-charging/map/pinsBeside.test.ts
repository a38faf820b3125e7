import type { MapBoundaries } from '@/backend/map';
import type { Position } from '@/platform/location/types';

import { createCountry } from '../../../demo-backend/seeds/locations/country';
import { findNearestPin } from './distance';
import { findPinsBeside } from './pinsBeside';

const LIMIT = 50;
/**
 * The location is a text with latitude first, and findNearestPin reads it under the name geo.
 */
const country = createCountry(5000).map(({ id, location }) => ({ id, geo: location }));
/**
 * An answer that reaches the limit may have left out pins of its box.
 */
const isFull = (pins: unknown[]) => pins.length >= LIMIT;

/** How far from the nearest of a country's pins the search ends, in kilometres, and what it asks for. */
async function search(place: Position, pins: typeof country) {
  let asked = 0;
  const ask = async ({ northEast, southWest }: MapBoundaries) => {
    asked++;
    const isIn = ({ geo }: { geo: string }) => {
      const [latitude = 0, longitude = 0] = geo.split(',').map(Number);
      return (
        latitude <= northEast.latitude &&
        latitude >= southWest.latitude &&
        longitude <= northEast.longitude &&
        longitude >= southWest.longitude
      );
    };
    // Cut in the order of the list, not by distance: a full answer can lack the nearest pin.
    return pins.filter(isIn).slice(0, LIMIT);
  };
  const measure = (candidates: typeof country) =>
    findNearestPin(
      place,
      candidates.map((properties) => ({ properties })),
      'metric',
    )?.distance ?? 0;
  const found = await findPinsBeside(place, { ask, isFull });
  // The miss is 0 when the search found a pin as near as the best one.
  return { miss: measure(found) - measure(pins), asked };
}

test.each([
  ['in a crowded city', 52.33, 4.85, 0.08],
  ['all over the country', 50.8, 3.5, 2.6],
])('the nearest pin is found %s', async (_, south, west, size) => {
  for (let step = 0; step < 20; step++) {
    // Latitudes rise evenly while longitudes jump about, with 0, 0.618 and 0.236 of the width as
    // the first three, so the places spread over the area.
    const place = {
      latitude: south + (size * step) / 20,
      longitude: west + size * ((step * 0.618) % 1),
    };
    const { miss, asked } = await search(place, country);
    expect(miss).toBeCloseTo(0, 6);
    expect(asked).toBeLessThan(6);
  }
});

test('a place far from all pins is given up after the widest question', async () => {
  const island = { latitude: 30, longitude: -30 };
  // Only the count is compared, since no pin near the island can be found. A country with a single
  // pin takes no more questions than a full one.
  expect(await search(island, country)).toMatchObject({ asked: 2 });
  expect(await search(island, country.slice(0, 1))).toMatchObject({ asked: 2 });
});
