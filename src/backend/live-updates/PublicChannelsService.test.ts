/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { mobileSDK } from '@/core/backend-client';
import { startStore } from '@/core/start/startStore';

import { fetchLocations, fetchPins, setPins } from '../map';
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

beforeEach(async () => {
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
])('%s changes that one charge point', async (event, payload, change) => {
  const [first, second] = readEvses(TWIN_GATES)!;
  const { locationsDetails, ...rest } = readMap();
  await send(event, payload);
  await waitFor(() => expect(readEvses(TWIN_GATES)).toEqual([first, { ...second, ...change }]));
  expect(readMap()).toMatchObject(rest);
  expect(readEvses(MARKET)).toBe(locationsDetails.locations?.[MARKET]?.zones[0]?.evses);
});

test('of two events the later one counts, whichever is done first', async () => {
  app.control.answers({ operation: 'locations.createLocations', answers: [{ hold: 'first' }] });
  await send('listenToEVSEChargingPercentageChanged', { ...evse, soc_percent: 99 });
  await waitFor(() => expect(app.control.log()).toHaveLength(1));
  await send('listenToEVSEAvailable', { ...evse, reservation_id: 8 });
  await waitFor(() => expect(readEvses(TWIN_GATES)?.[1]?.reservationId).toBe(8));

  app.control.release({ hold: 'first' });
  await waitFor(() => expect(app.control.log()).toHaveLength(4));
  // By the time that this is answered, the first event is done.
  await mobileSDK.locations().getFilters();
  expect(readEvses(TWIN_GATES)?.[1]?.socPercent).toBeUndefined();
});

test('a changed location is read anew, details and pin', async () => {
  app.control.changeState({ path: `locations.${MARKET}.name`, value: 'Fish Market' });
  app.control.changeState({ path: `locations.${MARKET}.zones.0.evses`, value: [] });
  await send('listenToLocationChanged', { location_id: MARKET });

  const { pinIndexes } = readMap();
  await waitFor(() => expect(readMap().pins[pinIndexes[MARKET]!]?.properties.av).toBe('0,0,0'));
  expect(readMap().locationsDetails.locations?.[MARKET]?.name).toBe('Fish Market');
});

test('after a lost connection, what is held counts as old until it is read again', async () => {
  app.control.live({ connected: false });
  app.control.live({ connected: true });
  await waitFor(() => expect(readMap().outdatedLocations).toEqual([`${TWIN_GATES}`, `${MARKET}`]));
  await app.store.dispatch(fetchLocations({ locations: { [MARKET]: '' } }));
  expect(readMap().outdatedLocations).toEqual([`${TWIN_GATES}`]);
});

test('off the map, what is held is read anew, and nothing else', async () => {
  app.store.dispatch(setPins({ pins: [], pinIndexes: {} }));
  const [, , evse43] = readEvses(MARKET)!;
  expect(evse43).toMatchObject({ id: '43', status: 'charging', socPercent: 64 });
  const path = `locations.${MARKET}.zones.0.evses.2.status`;
  app.control.changeState({ path, value: 'available' });

  await send('listenToEVSEAvailable', { location_id: 21, evse_id: '211' });
  await send('listenToEVSEAvailable', { location_id: MARKET, evse_id: '43' });
  await waitFor(() => expect(readEvses(MARKET)?.[2]?.isAvailable).toBe(true));
  expect(readEvses(MARKET)?.[2]).toMatchObject({ status: 'available', socPercent: undefined });
  expect(Object.keys(readMap().locationsDetails.locations!)).toEqual(['3', '4']);
  expect(app.control.log().map(({ args }) => args)).toEqual([[{ locations: { [MARKET]: '' } }]]);
});
