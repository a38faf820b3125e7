import { Dimensions } from 'react-native';

import { ClustersService, type PinFeature } from '@/backend/map/ClustersService';
import { fitRegion, toRegion } from '@/platform/map/browser/mercator';
import { calculateDistance, formatDistance } from '@/shared/numbers/distance';

import { distanceFromUser, findNearestPin } from './distance';
import { centerOnCoordinate, isInRegion, zoomOnCoordinates } from './regions';

test.each([
  ['imperial', 69.09],
  ['metric', 111.19],
])('one degree of latitude in %s units', (units, distance) => {
  expect(calculateDistance(52, 5, 53, 5, units)).toBeCloseTo(distance, 2);
});

test('a driver at the charger is no distance away from it', () => {
  for (let latitude = 0; latitude < 80; latitude += 0.37) {
    expect(calculateDistance(latitude, 4.9, latitude, 4.9, 'metric')).toBeCloseTo(0, 3);
  }
});

test.each([
  [2, 'metric', '2.0 km'],
  [12.345, 'imperial', '12.3 mi'],
  [12.345, undefined, '12.3'],
])('%s is written in %s units as %s', (distance, units, text) => {
  expect(formatDistance(distance, units)).toBe(text);
});

test.each([
  ['no place', [], { latitude: 52, longitude: 5 }],
  ['half a place', [5], { latitude: 52, longitude: 5 }],
  ['nobody', [5, 52], null],
  ['a user at latitude 0, which stands for none', [5, 52], { latitude: 0, longitude: 5 }],
])('the way between %s is infinite', (_, coordinates, user) => {
  expect(distanceFromUser(coordinates, user, 'metric')).toBe(Infinity);
});

test('the nearest pin is the first of equally near ones, and one without a place is none', () => {
  const pins = ['nowhere', '52.3,4.9', '52.2,4.9', '52.2,4.9000001'].map(
    (geo, id) => ({ properties: { id, geo } }) as PinFeature,
  );
  const user = { latitude: 52.2, longitude: 4.9 };
  expect(findNearestPin(user, pins)).toMatchObject({ latitude: 52.2, longitude: 4.9 });
  expect(findNearestPin(user, pins.slice(0, 1))).toBeUndefined();
});

test('the map gets closer by half, or to a zoom level', () => {
  const region = { latitude: 1, longitude: 1, latitudeDelta: 1, longitudeDelta: 1 };
  const place = { latitude: 52, longitude: 5 };
  expect(zoomOnCoordinates([5, 52], region)).toEqual({
    ...place,
    latitudeDelta: 0.5,
    longitudeDelta: 0.5,
  });

  const window = { width: 360, height: 720, scale: 2, fontScale: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue(window);
  expect(centerOnCoordinate(place)).toEqual({
    ...place,
    latitudeDelta: 0.0922,
    longitudeDelta: 0.0461,
  });
});

test.each([
  ['Quito', 0, 375, 670],
  ['Stockholm on a small phone', 59.33, 320, 430],
  ['Tromsø', 69.65, 375, 670],
])('a cluster in %s opens at the zoom that it splits at', (_, latitude, width, height) => {
  const region = { latitude: 1, longitude: 1, latitudeDelta: 1, longitudeDelta: 1 };
  jest.spyOn(Dimensions, 'get').mockReturnValue({ width, height, scale: 2, fontScale: 1 });
  const size = { width, height };
  const shown = toRegion(fitRegion(zoomOnCoordinates([5, latitude], region, 12), size), size);
  expect(ClustersService.zoomLevel(shown)).toBe(12);
});

test.each([
  ['in the middle', [179.5, -17], true],
  ['beyond the 180th meridian', [-179.9, -17], true],
  ['as far on the other side', [178.4, -17], false],
  ['north of it', [179.5, -15.9], false],
])('a pin %s is in sight or not', (_, coordinates, isInSight) => {
  const region = { latitude: -17, longitude: 179.5, latitudeDelta: 2, longitudeDelta: 2 };
  expect(isInRegion(region)({ geometry: { coordinates } } as PinFeature)).toBe(isInSight);
});
