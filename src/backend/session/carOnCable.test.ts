import { Storage } from '@/core/storage';

import { setLocations } from '../map/mapSlice';
import { carOnCableReducer, hearOfCar, selectCarOnCable } from './carOnCable';

beforeEach(() => Storage.clearAllKeys());

const BEGIN = '2027-01-02T10:00:00Z';
const charge = { id: 7, evseId: '5001', locationId: 1, status: 'active', startedAt: BEGIN };
const put = (changes = {}) =>
  carOnCableReducer(null, hearOfCar({ ...charge, ...changes } as never));
/** The app is started anew. */
const remembered = () => carOnCableReducer(undefined, { type: 'start' });

test.each([
  ['finishing', BEGIN, true],
  ['finishing', '2027-01-02T10:00:20Z', true],
  ['finishing', null, true],
  ['charging', BEGIN, true],
  ['available', null, false],
  ['reserved', null, false],
  // The driver's own has left while the app was closed.
  ['finishing', '2027-01-02T11:00:00Z', false],
])('the charge point is %s since %s: his car is there, %s', (status, startedAt, isThere) => {
  put();
  const evse = { identifier: '5001', status, startedAt };
  const location = { zones: [{ evses: [{ ...evse, identifier: '5002' }, evse] }] };
  carOnCableReducer(remembered(), setLocations({ locations: { 1: location as never } }));
  expect(remembered()?.evseId).toBe(isThere ? '5001' : undefined);
});

const DAY = 24 * 3_600_000;

test.each([
  ['after a night', true, DAY / 2],
  // By then it is somebody else's, and the charge point doesn't tell since when.
  ['after a week', false, 7 * DAY],
])('%s a car that finishes there is his: %s', (_, isThere, age) => {
  const stoppedAt = new Date(Date.now() - age).toISOString();
  carOnCableReducer(put(), hearOfCar({ ...charge, status: 'finished', stoppedAt } as never));
  const location = { zones: [{ evses: [{ identifier: '5001', status: 'finishing' }] }] };
  carOnCableReducer(remembered(), setLocations({ locations: { 1: location as never } }));
  expect(remembered()?.evseId).toBe(isThere ? '5001' : undefined);
});

test('the end of another charge, or nothing to tell, brings and moves no car', () => {
  expect(put({ status: 'finished' })).toBeNull();
  const car = put();
  const next = { ...charge, id: 8, evseId: '5002' };
  const hear = (session: unknown) => carOnCableReducer(car, hearOfCar(session as never));
  expect([null, { ...next, status: 'expired' }, { ...next, status: 'unknown' }].map(hear)).toEqual([
    car,
    car,
    car,
  ]);
  expect(hear(next)?.evseId).toBe('5002');
});

test('a charge point is free until his car comes, and his no longer once none has come', () => {
  const waits = { ...charge, status: 'starting', startedAt: undefined };
  const free = { zones: [{ evses: [{ identifier: '5001', status: 'available' }] }] };
  const awaited = carOnCableReducer(put(waits), setLocations({ locations: { 1: free as never } }));
  const end = (changes: object) =>
    carOnCableReducer(awaited, hearOfCar({ ...waits, ...changes } as never));
  expect(selectCarOnCable({ carOnCable: awaited } as never)).toBeNull();
  expect(end({ status: 'finished', startedAt: BEGIN })?.evseId).toBe('5001');
  expect([end({ status: 'expired' }), end({ status: 'failed' })]).toEqual([null, null]);
});
