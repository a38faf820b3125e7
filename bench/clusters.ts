/*
 * Times how long a new map region takes to answer, once through the app's service and once by
 * asking the cluster index beneath it directly. Ten thousand pins are loaded first, then both ways
 * get the same two thousand regions in turns. It runs as soon as it is imported and leaves both
 * medians in the page as JSON.
 */
import { clusterInstance, ClustersService, type MapRegion } from '@/backend/map/ClustersService';

const PINS = 10_000;
const ROUNDS = 40;

/** Always the same numbers from 0 to 1. */
function createNumbers() {
  let seed = 1;
  return () => {
    // The largest product is about 1e14, below 2 ** 53, so it stays exact and the sequence is the
    // same in any browser.
    seed = (seed * 48_271) % 2_147_483_647;
    return seed / 2_147_483_647;
  };
}

const next = createNumbers();
const place = () => ({ latitude: 50.8 + next() * 2.6, longitude: 3.5 + next() * 3.6 });

const records = Array.from({ length: PINS }, (_, id) => {
  const { latitude, longitude } = place();
  return { id, geo: `${latitude},${longitude}` };
});
ClustersService.loadClusters(ClustersService.getLocationsAsGeoJsonFeatures(records).pins);

/** From a street to the whole country. */
const regions = Array.from({ length: 2000 }, (_, index): MapRegion => {
  // Ten sizes in rotation: index 0 gives 4 degrees, index 9 gives 4 / 512, about 0.008, and index
  // 10 is back at 4.
  const delta = 4 / 2 ** (index % 10);
  return { ...place(), latitudeDelta: delta, longitudeDelta: delta };
});

function askLibrary({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) {
  const zoom = Math.round(Math.log2(window.innerWidth / longitudeDelta));
  return clusterInstance.getClusters(
    [
      longitude - longitudeDelta,
      latitude - latitudeDelta,
      longitude + longitudeDelta,
      latitude + latitudeDelta,
    ],
    zoom,
  );
}

/** Microseconds for one region. */
function time(ask: (region: MapRegion) => unknown) {
  const start = performance.now();
  regions.forEach(ask);
  return ((performance.now() - start) * 1000) / regions.length;
}

const askApp = (region: MapRegion) => ClustersService.getClusteredLocations(region, true);
/**
 * Index 20 of 40 sorted values. ROUNDS has to stay even: an odd number would give a fractional
 * index, and so undefined.
 */
const median = (values: number[]) => values.sort((one, other) => one - other)[ROUNDS / 2];

// In turns, so that both meet the same machine.
const times = Array.from({ length: ROUNDS }, () => [time(askApp), time(askLibrary)] as const);
document.body.textContent = JSON.stringify({
  app: median(times.map(([app]) => app)),
  library: median(times.map(([, library]) => library)),
});
