import { Storage } from '@/core/storage';

import { setLocations } from '../map/mapSlice';
import { carOnCableReducer, hearOfCar } from './carOnCable';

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

test('the end of a charge, or nothing to tell, brings and moves no car', () => {
  expect(put({ status: 'finished' })).toBeNull();
  const car = put();
  const next = { ...charge, evseId: '5002' };
  const hear = (session: unknown) => carOnCableReducer(car, hearOfCar(session as never));
  expect([null, { ...next, status: 'expired' }, { ...next, status: 'unknown' }].map(hear)).toEqual([
    car,
    car,
    car,
  ]);
  expect(hear(next)?.evseId).toBe('5002');
});
