/*
 * Checks the camera functions against each other in one view of 375 by 650 points: a region there
 * and back, places fitted within edges, and zooming around a finger. Results are compared within a
 * tolerance, as they pass through logarithms and projections.
 */
import {
  between,
  fitPositions,
  fitRegion,
  project,
  toRegion,
  worldSize,
  zoomAround,
} from './mercator';

const size = { width: 375, height: 650 };
const city = { ...project({ latitude: 52.37, longitude: 4.9 }), zoom: 13.4 };

test('a region that the map has reported shows the same again', () => {
  const camera = fitRegion(toRegion(city, size), size);
  expect(camera.x).toBeCloseTo(city.x, 9);
  expect(camera.y).toBeCloseTo(city.y, 9);
  expect(camera.zoom).toBeCloseTo(city.zoom, 6);
});

test('all places stand within the edges, also when these differ', () => {
  const edges = { top: 124, right: 40, bottom: 40, left: 10 };
  const places = [
    { latitude: 52.37, longitude: 4.89 },
    { latitude: 52.375, longitude: 4.9 },
  ];
  const camera = fitPositions(places, size, edges);
  const [user, pin] = places.map(project).map(({ x, y }) => ({
    x: (x - camera.x) * worldSize(camera.zoom) + size.width / 2,
    y: (y - camera.y) * worldSize(camera.zoom) + size.height / 2,
  }));
  // Width decides the zoom here, as the places lie further apart in longitude than in height on
  // the map. So both touch the sides, while above and below there is only a bound.
  expect(user!.x).toBeCloseTo(edges.left, 4);
  expect(pin!.x).toBeCloseTo(size.width - edges.right, 4);
  expect(pin!.y).toBeGreaterThanOrEqual(edges.top);
  expect(user!.y).toBeLessThanOrEqual(size.height - edges.bottom);
});

test('what is under the finger stays there while the map grows', () => {
  const finger = { x: 100, y: -200 };
  const grown = zoomAround(city, finger, city.zoom + 2);
  const placeUnder = ({ x, y, zoom }: typeof city) => [
    x + finger.x / worldSize(zoom),
    y + finger.y / worldSize(zoom),
  ];
  // A plain mean of both cameras would fail: two zooms further the finger's offset is a quarter,
  // halfway it must be 0.5, but the mean gives 0.625.
  const halfway = between(city, grown, 0.5);
  for (const camera of [grown, halfway]) {
    placeUnder(camera).forEach((part, index) =>
      expect(part).toBeCloseTo(placeUnder(city)[index]!, 10),
    );
  }
});
