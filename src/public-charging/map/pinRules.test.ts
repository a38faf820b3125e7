/*
 * Checks the rules for pins with small tables and handmade features. The features hold just the
 * fields that the function under test reads, hence the casts.
 */
import type { MapFeature } from '@/backend/map';

import {
  calculatePointAvailability,
  getElectricityType,
  getPayloadFromClusters,
  keepNearest,
} from './pinRules';

// For 2,1,0 one of three is taken, which leaves 66.67. A negative count is taken as 0, and a
// fourth one is ignored: 2,1,1,9 has 2 free of 4, so 50. Too few counts or an empty one give no
// share.
test.each([
  ['2,1,0', 66.67],
  ['1,2,0', 33.33],
  ['3,0,0', 100],
  ['0,5,1', 0],
  ['0,0,0', 0],
  ['-1,2,0', 0],
  ['2,1,1,9', 50],
  ['5,0', undefined],
  ['5,,1', undefined],
  ['', undefined],
  [null, undefined],
])('of the charge points "%s" %s %% are free', (counts, share) => {
  expect(calculatePointAvailability(counts)).toBe(share);
});

test.each([
  [1, 'AC'],
  [2, 'DC'],
  [3, 'AC/DC'],
  [0, undefined],
  [undefined, undefined],
])('a pin with the currents %s says %s', (currents, label) => {
  expect(getElectricityType(currents)).toBe(label);
});

test('of too many pins those around the middle are drawn', () => {
  const features = [52, 52.3, 52.1, 51.9, 53].map(
    (latitude) => ({ geometry: { coordinates: [5, latitude] } }) as MapFeature,
  );
  const region = { latitude: 52, longitude: 5, latitudeDelta: 2, longitudeDelta: 2 };
  // Within the limit the very same array comes back, not a copy.
  expect(keepNearest(features, region, 5)).toBe(features);
  // The distances from the middle are 0, 0.3, 0.1, 0.1 and 1, so 52.3 and 53 drop out.
  const kept = keepNearest(features, region, 3);
  expect(kept.map(({ geometry }) => geometry.coordinates[1])).toEqual([52, 52.1, 51.9]);
});

test('clusters need nothing, and pins with details only their picture', () => {
  const features = [
    { properties: { id: 1, pin_image_id: 7 } },
    { properties: { id: '2', pin_image_id: '8' } },
    { properties: { id: 3 } },
    { properties: { cluster: true, id: 4, cluster_id: 4 } },
  ] as unknown as MapFeature[];
  // Pin 1 is held, so only its picture 7 is asked for. IDs given as text count like numbers, and
  // the cluster adds nothing.
  expect(getPayloadFromClusters(features, [1])).toEqual({
    locationsByIds: { 2: '', 3: '' },
    pinImagesArr: [7, 8],
  });
});
