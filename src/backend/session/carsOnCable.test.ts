import { Storage } from '@/core/storage';

import { setLocations } from '../map/mapSlice';
import { carsOnCableReducer, findOwnCar, hearOfCar } from './carsOnCable';

beforeEach(() => Storage.clearAllKeys());

const HOUR = 3_600_000;
const now = Date.now();
const inHours = (hours: number) => new Date(now + hours * HOUR).toISOString();

/** Each time the app is started anew. */
const remembered = () => carsOnCableReducer(undefined, { type: 'start' });
const hear = (changes: object) => {
  const charge = { id: 7, evseId: '5001', status: 'active', startedAt: inHours(-3) };
  return carsOnCableReducer(remembered(), hearOfCar({ ...charge, ...changes } as never));
};
const end = (changes: object) => hear({ status: 'finished', ...changes });

/** Whether the charge point's state says that the car there is his. */
function isHis(status: string, startedAt: string | null = null, identifier = '5001') {
  const evse = { identifier, status, startedAt } as never;
  const locations = { 1: { zones: [{ evses: [evse] }] } as never };
  carsOnCableReducer(remembered(), setLocations({ locations }));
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
    // Who has left doesn't come back.
    if (!['charging', 'faulted'].includes(status)) expect(isHis('finishing')).toBe(is);
  },
);

test('while the app shows another charge of his, this one is his, too', () => {
  hear({});
  expect([isHis('charging'), isHis('finishing'), isHis('charging', inHours(-1))]).toEqual([
    true,
    true,
    false,
  ]);
});

test.each([
  ['after a night', -12, true],
  // By then it is somebody else's.
  ['after a week', -7 * 24, false],
])('%s a car that finishes there is his, if the charge point does not say: %s', (_, hours, is) => {
  const startedAt = inHours(hours - 1);
  hear({ startedAt });
  end({ startedAt, stoppedAt: inHours(hours) });
  expect(isHis('finishing')).toBe(is);
  expect(isHis('finishing', startedAt)).toBe(true);
});

test.each([
  ['who charges somewhere else afterwards has driven on', { stoppedAt: inHours(-2) }, false],
  ['so has he whose end was not heard', undefined, false],
  ['a second car leaves the first where it is', { stoppedAt: inHours(-0.5) }, true],
])('%s', (_, itsEnd, isStillThere) => {
  hear({});
  if (itsEnd) end(itsEnd);
  hear({ id: 8, evseId: '5002', startedAt: inHours(-1) });
  expect(isHis('finishing')).toBe(isStillThere);
  // Unless the charge point knows better.
  expect(isHis('finishing', inHours(-3))).toBe(true);
  expect(isHis('charging', inHours(-1), '5002')).toBe(true);
  // Where he has been meanwhile is known also when he has left that charge point, too.
  expect(isHis('available', null, '5002')).toBe(false);
  expect(isHis('finishing')).toBe(isStillThere);
});

test('two cars that charge at once are both his, wherever a charge point names no start', () => {
  hear({});
  hear({ id: 8, evseId: '5002', startedAt: inHours(-1) });
  hear({});
  expect([isHis('charging'), isHis('charging', null, '5002')]).toEqual([true, true]);
});

test('late news bring no charge back, and an earlier one tells nothing of who is there', () => {
  const cars = hear({});
  expect(end({ id: 6, startedAt: inHours(-5) })).toEqual(cars);
  expect(hear({ id: 8, evseId: '5002', status: 'unknown' })).toEqual(cars);
  const over = end({ stoppedAt: inHours(0) });
  expect(hear({})).toEqual(over);
});

test('a charge that began and ended without the app leaves his car there, until it has left', () => {
  const stoppedAt = inHours(-1);
  end({ stoppedAt });
  expect(isHis('finishing')).toBe(true);
  expect(isHis('available')).toBe(false);
  // He looks at its summary again.
  end({ stoppedAt });
  expect(isHis('finishing')).toBe(false);
});

test('a charge point is free until his car comes, and his no longer once none has come', () => {
  const waits = { startedAt: undefined };
  hear({ ...waits, status: 'starting' });
  expect(isHis('available')).toBe(false);
  expect(Object.keys(remembered())).toEqual(['5001']);
  end({ ...waits, status: 'expired' });
  expect(isHis('charging')).toBe(false);
  hear({ ...waits, status: 'starting' });
  end({});
  expect(isHis('finishing')).toBe(true);
});
