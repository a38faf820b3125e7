import { Storage } from '@/core/storage';
import type { RootState } from '@/core/store';
import type { EvseIdentifier } from '@/platform/backend-client';

import { setLocations } from '../map/mapSlice';
import {
  chargesReducer,
  findOwnCar,
  rememberCharge,
  selectCarsOnCable,
  type Charges,
} from './charges';

beforeEach(() => Storage.clearAllKeys());

const HERE = '5001' as EvseIdentifier;
const HOUR = 3_600_000;
const now = Date.now();
const inHours = (hours: number) => new Date(now + hours * HOUR).toISOString();

/** Each time the app is started anew. */
const begin = () => chargesReducer(undefined, { type: 'start' });
const onCables = (charges: Charges) => selectCarsOnCable({ charges } as RootState);
const remembered = () => onCables(begin());
const hear = (changes: object) => {
  const charge = { id: 7, evseId: '5001', status: 'active', startedAt: inHours(-3) };
  return onCables(chargesReducer(begin(), rememberCharge({ ...charge, ...changes } as never)));
};
const end = (changes: object) => hear({ status: 'finished', ...changes });

/** Whether the charge point's state says that the car there is his. */
function isHis(
  status: string,
  startedAt: string | null = null,
  identifier = '5001',
  isAvailable = status === 'available',
) {
  const evse = { identifier, status, isAvailable, startedAt } as never;
  const locations = { 1: { zones: [{ evses: [evse] }] } as never };
  chargesReducer(begin(), setLocations({ locations }));
  return !!findOwnCar(evse, remembered());
}

test.each([
  ['finishing', -3, true],
  ['finishing', -2.995, true],
  ['finishing', null, true],
  // It is late to tell that his charge is over.
  ['charging', -3, true],
  ['charging', null, false],
  ['faulted', -3, false],
  ['available', null, false],
  ['reserved', null, false],
  // His own has left while the app was closed.
  ['finishing', -2, false],
])(
  'his charge of 3 hours ago is over, the charge point is %s since %s: %s',
  (status, since, is) => {
    hear({});
    end({ stoppedAt: inHours(-1) });
    expect(isHis(status, since === null ? null : inHours(since))).toBe(is);
  },
);

test.each([
  ['finished', 'available', false],
  // Nobody has heard of its end.
  ['active', 'available', false],
  // The charge point says nothing of his car.
  ['finished', 'faulted', true],
])('a charge that is %s, seen %s: the next car that finishes is his: %s', (status, seen, is) => {
  hear({ status: 'active' });
  hear({ status });
  isHis(seen);
  if (status === 'active') end({});
  expect(isHis('finishing')).toBe(is);
  hear({ id: 8 });
  expect(isHis('charging')).toBe(true);
});

test('his car has left as soon as the charge point can be used, though its state is read later', () => {
  hear({});
  end({});
  expect(isHis('finishing')).toBe(true);
  expect(isHis('finishing', null, '5001', true)).toBe(false);
});

test('while the app shows another charge of his, this one is his, too', () => {
  hear({});
  expect([isHis('charging'), isHis('finishing'), isHis('charging', inHours(-1))]).toEqual([
    true,
    true,
    false,
  ]);
});

test('two cars that charge at once are both his, wherever a charge point names no start', () => {
  hear({});
  hear({ id: 8, evseId: '5002', startedAt: inHours(-1) });
  hear({});
  expect([isHis('charging'), isHis('charging', null, '5002')]).toEqual([true, true]);
});

test('an earlier charge tells nothing of who is there', () => {
  const cars = hear({});
  expect(hear({ id: 8, evseId: '5002', status: 'unknown' })).toEqual(cars);
  expect(end({ id: 6, startedAt: inHours(-5) })[HERE]).toEqual(cars[HERE]);
});

test('a charge point is free until his car comes, and his no longer once none has come', () => {
  const waits = { startedAt: undefined };
  hear({ ...waits, status: 'starting' });
  expect(isHis('available')).toBe(false);
  expect(remembered()[HERE]).toBeDefined();
  end({ ...waits, status: 'expired' });
  expect(isHis('charging')).toBe(false);
  hear({ ...waits, status: 'starting' });
  end({});
  expect(isHis('finishing')).toBe(true);
});
