import { Storage } from '@/core/storage';

import { setLocations } from '../map/mapSlice';
import { carsOnCableReducer, hearOfCar } from './carOnCable';

beforeEach(() => Storage.clearAllKeys());

const BEGIN = '2027-01-02T10:00:00Z';
const charge = { id: 7, evseId: '5001', locationId: 1, status: 'active', startedAt: BEGIN };
const put = (changes = {}) => carsOnCableReducer({}, hearOfCar({ ...charge, ...changes } as never));
/** The app is started anew. */
const remembered = () => carsOnCableReducer(undefined, { type: 'start' });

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
  carsOnCableReducer(remembered(), setLocations({ locations: { 1: location as never } }));
  expect(Object.keys(remembered())).toEqual(isThere ? ['5001'] : []);
});

const DAY = 24 * 3_600_000;

test.each([
  ['after a night', true, DAY / 2],
  // By then it is somebody else's, and the charge point doesn't tell since when.
  ['after a week', false, 7 * DAY],
])('%s a car that finishes there is his: %s', (_, isThere, age) => {
  const stoppedAt = new Date(Date.now() - age).toISOString();
  carsOnCableReducer(put(), hearOfCar({ ...charge, status: 'finished', stoppedAt } as never));
  const location = { zones: [{ evses: [{ identifier: '5001', status: 'finishing' }] }] };
  carsOnCableReducer(remembered(), setLocations({ locations: { 1: location as never } }));
  expect(Object.keys(remembered())).toEqual(isThere ? ['5001'] : []);
});

test('the end of another charge, or nothing to tell, brings and moves no car', () => {
  expect(put({ status: 'finished' })).toEqual({});
  const car = put();
  const next = { ...charge, id: 8, evseId: '5002' };
  const hear = (session: unknown) => carsOnCableReducer(car, hearOfCar(session as never));
  expect([null, { ...next, status: 'expired' }, { ...next, status: 'unknown' }].map(hear)).toEqual([
    car,
    car,
    car,
  ]);
});

test.each([
  ['who charges somewhere else has driven on', '2027-01-02T12:00:00Z', ['5002']],
  ['a second car leaves the first where it is', '2027-01-02T10:30:00Z', ['5001', '5002']],
])('%s', (_, startedAt, places) => {
  const stoppedAt = '2027-01-02T11:00:00Z';
  const ended = hearOfCar({ ...charge, status: 'finished', stoppedAt } as never);
  const next = hearOfCar({ ...charge, id: 8, evseId: '5002', startedAt } as never);
  const tell = (...news: (typeof next)[]) => news.reduce(carsOnCableReducer, put());
  expect(Object.keys(tell(ended, next))).toEqual(places);
  expect(Object.keys(tell(next, ended))).toEqual(places);
});

test('a charge point is free until his car comes, and his no longer once none has come', () => {
  const waits = { ...charge, status: 'starting', startedAt: undefined };
  const free = { zones: [{ evses: [{ identifier: '5001', status: 'available' }] }] };
  const awaited = carsOnCableReducer(put(waits), setLocations({ locations: { 1: free as never } }));
  const end = (changes: object) =>
    carsOnCableReducer(awaited, hearOfCar({ ...waits, ...changes } as never));
  expect(Object.keys(awaited)).toEqual(['5001']);
  expect(end({ status: 'finished', startedAt: BEGIN })).toMatchObject({
    5001: { startedAt: BEGIN },
  });
  expect([end({ status: 'expired' }), end({ status: 'failed' })]).toEqual([{}, {}]);
});
