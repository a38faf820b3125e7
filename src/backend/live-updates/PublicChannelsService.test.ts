/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { mobileSDK } from '@/core/backend-client';
import { startStore } from '@/core/start/startStore';

import { fetchLocations, fetchPins, refreshLocations, setPins } from '../map';
import { listenToBackend } from './useBroadcastUpdates';

const TWIN_GATES = 3;
const MARKET = 4;
const everywhere = {
  northEast: { latitude: 90, longitude: 180 },
  southWest: { latitude: -90, longitude: -180 },
};

let app: Awaited<ReturnType<typeof startStore>>;
let stopListening: () => void;
beforeAll(async () => {
  app = await startStore();
  stopListening = listenToBackend(app.store.dispatch);
});
afterAll(async () => {
  stopListening();
  await app.stop();
});

/** Between two reads of a location. They last until a test ends them. */
const pauses: (() => void)[] = [];
const wait = globalThis.setTimeout;
globalThis.setTimeout = ((run: () => void, ms?: number) =>
  ms === 4000 ? pauses.push(run) : wait(run, ms)) as typeof wait;
async function endPauses() {
  pauses.splice(0).forEach((end) => end());
  await new Promise(setImmediate);
}

beforeEach(async () => {
  while (pauses.length) await endPauses();
  app.control.reset();
  const question = { mapBoundaries: everywhere, mapFilters: {}, limit: 500 };
  await app.store.dispatch(fetchPins({ ...question, isPinsAvailabilityEnabled: true }));
  await app.store.dispatch(fetchLocations({ locations: { [TWIN_GATES]: '', [MARKET]: '' } }));
  app.control.clearLog();
});

const readMap = () => app.store.getState().publicCharging;
const readEvses = (location: number) =>
  readMap().locationsDetails.locations?.[location]?.zones[0]?.evses;
const send = (event: string, payload: object) =>
  waitFor(() => expect(app.control.event({ event, payload }).reached).toBe(1));

// The number on the first charge point there is the id of the second.
const evse = { location_id: TWIN_GATES, evse_id: '32' };

test.each([
  [
    'listenToEVSEAvailable',
    { ...evse, reservation_id: null },
    { isAvailable: true, reservationId: null },
  ],
  [
    'listenToEVSEUnavailable',
    { ...evse, reservation_id: 7 },
    { isAvailable: false, reservationId: 7 },
  ],
  [
    'listenToEVSEChargingPercentageChanged',
    { ...evse, soc_percent: 41 },
    { isAvailable: false, reservationId: null, socPercent: 41 },
  ],
])('%s changes that one charge point at once', async (event, payload, change) => {
  const [first, second] = readEvses(TWIN_GATES)!;
  const market = readEvses(MARKET);
  await send(event, payload);
  await waitFor(() => expect(readEvses(TWIN_GATES)).toEqual([first, { ...second, ...change }]));
  expect(readEvses(MARKET)).toBe(market);
  // Nobody looks at it.
  expect(app.control.log()).toEqual([]);
  expect(readMap().outdatedLocations).toEqual([`${TWIN_GATES}`]);
});

/** As a screen does it. */
function showMarket() {
  let outdated: string[] = [];
  return app.store.subscribe(() => {
    if (readMap().outdatedLocations === outdated) return;
    outdated = readMap().outdatedLocations;
    if (outdated.includes(`${MARKET}`)) app.store.dispatch(refreshLocations([`${MARKET}`]));
  });
}
const readLog = () => app.control.log().map(({ operation }) => operation);
const READS = ['locations.createLocations', 'locations.getPinById'];

test('whoever shows a changed location reads it anew, with its pin on the map', async () => {
  const leave = showMarket();
  app.control.changeState({ path: `locations.${MARKET}.name`, value: 'Fish Market' });
  app.control.changeState({ path: `locations.${MARKET}.zones.0.evses`, value: [] });
  await send('listenToLocationChanged', { location_id: MARKET });

  const { pinIndexes } = readMap();
  await waitFor(() => expect(readMap().pins[pinIndexes[MARKET]!]?.properties.av).toBe('0,0,0'));
  expect(readMap().locationsDetails.locations?.[MARKET]?.name).toBe('Fish Market');

  // Off the map it has no pin.
  app.store.dispatch(setPins({ pins: [], pinIndexes: {} }));
  await endPauses();
  app.control.clearLog();
  await send('listenToLocationChanged', { location_id: MARKET });
  await waitFor(() => expect(readMap().outdatedLocations).toEqual([]));
  expect(readLog()).toEqual([READS[0]]);
  leave();
});

test('a changed location that can not be read is tried again', async () => {
  const leave = showMarket();
  app.control.changeState({ path: `locations.${MARKET}.name`, value: 'Fish Market' });
  app.control.answers({ operation: READS[0]!, answers: [{ status: 503 }] });
  await send('listenToLocationChanged', { location_id: MARKET });
  await waitFor(() =>
    expect(readMap().locationsDetails.locations?.[MARKET]?.name).toBe('Fish Market'),
  );
  leave();
});

test('a location that is told of all the time is read now and then, and shows the last word', async () => {
  const leave = showMarket();
  const tell = (soc_percent: number) =>
    send('listenToEVSEChargingPercentageChanged', {
      location_id: MARKET,
      evse_id: '43',
      soc_percent,
    });
  const isShown = (percent: number) =>
    waitFor(() => expect(readEvses(MARKET)?.[2]?.socPercent).toBe(percent));
  app.control.answers({ operation: READS[0]!, answers: [{ carriedOut: true, hold: 'older' }] });
  for (const percent of [70, 71, 72]) {
    await tell(percent);
    await isShown(percent);
  }
  app.control.release({ hold: 'older' });
  await waitFor(() => expect(readLog()).toEqual(READS));
  await isShown(72);

  await endPauses();
  await waitFor(() => expect(readLog()).toEqual([...READS, READS[0]]));
  await isShown(72);
  await endPauses();
  expect(pauses).toEqual([]);
  leave();
});

test('after a lost connection, what is held counts as old until it is read again', async () => {
  app.control.live({ connected: false });
  app.control.live({ connected: true });
  await waitFor(() => expect(readMap().outdatedLocations).toEqual([`${TWIN_GATES}`, `${MARKET}`]));
  await app.store.dispatch(fetchLocations({ locations: { [MARKET]: '' } }));
  expect(readMap().outdatedLocations).toEqual([`${TWIN_GATES}`]);
});

test('events about what the app does not hold cost nothing', async () => {
  const before = readMap();
  await send('listenToEVSEAvailable', { location_id: 21, evse_id: '211' });
  await send('listenToLocationChanged', { location_id: 21 });
  // By the time that this is answered, both are heard.
  await mobileSDK.locations().getFilters();
  expect(readMap()).toBe(before);
  expect(app.takeAsked()).toEqual(['locations.getFilters']);
});
