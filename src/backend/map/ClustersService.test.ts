import { ClustersService } from './ClustersService';

const { getClusteredLocations, getClusterExpansion, getClusterPoints, zoomLevel } = ClustersService;

const load = (...places: string[]) => {
  const records = places.map((geo, index) => ({ id: index + 1, geo }));
  ClustersService.loadClusters(ClustersService.getLocationsAsGeoJsonFeatures(records).pins);
};
const region = (latitude: number, longitude: number, delta: number) => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});
const idsIn = (...question: Parameters<typeof getClusteredLocations>) =>
  getClusteredLocations(...question).map(({ properties }) =>
    'cluster_id' in properties ? 'cluster' : properties.id,
  );

const wholeTown = region(52.3, 4.9, 1);

test('before any pin is loaded there is nothing to draw', () => {
  expect(getClusteredLocations(wholeTown, true)).toEqual([]);
  expect(getClusteredLocations(undefined, true)).toEqual([]);
});

test('pins that are close gather in a cluster, as long as that is wanted', () => {
  load('52.3641,4.8828', '52.3643,4.883', '52.9,5.5', '10,10');
  expect(idsIn(wholeTown, true).sort()).toEqual([3, 'cluster']);
  expect(idsIn(wholeTown, false).sort()).toEqual([1, 2, 3]);
  expect(idsIn(region(52.3642, 4.8829, 0.001), true).sort()).toEqual([1, 2]);

  const cluster = getClusteredLocations(wholeTown, true).find(
    ({ properties }) => 'cluster_id' in properties,
  );
  const id = (cluster?.properties as { cluster_id: number }).cluster_id;
  expect(getClusterExpansion(id)).toBe(17);
  expect(getClusterPoints(id, 1, 1).map(({ geometry }) => geometry.coordinates)).toEqual([
    [expect.closeTo(4.883), expect.closeTo(52.3643)],
  ]);

  // It was drawn before these came.
  load('52,4');
  expect(getClusterExpansion(id)).toBeUndefined();
  expect(getClusterPoints(id)).toEqual([]);
});

test('a region across the 180th meridian shows both its sides', () => {
  load('-17,179.5', '-17,-179.5', '-17,0');
  expect(idsIn({ ...region(-17, 180, 2), longitudeDelta: -358 }, true).sort()).toEqual([1, 2]);
  expect(zoomLevel({ ...region(0, 0, 2), longitudeDelta: -358 })).toBe(zoomLevel(region(0, 0, 2)));
});

test('half the span is one zoom more', () => {
  expect(zoomLevel(region(0, 0, 1)) - zoomLevel(region(0, 0, 2))).toBe(1);
});
