/*
 * Checks when the night price can be had, what a plan costs with it and how much fits in the time.
 * The code under test reads the current time, so each case sets a fake clock first and the real
 * one is restored afterwards. Prices and amounts are reckoned with a power of 11 kW.
 */
import { getDateByString } from '@/shared/dates/dates';

import {
  getBoostPrice,
  getMaxCharge,
  getOptimizedPrice,
  getReadyHours,
  isOffPeakPossible,
} from './planOffPeak';

/**
 * Has to run before a test makes its dates with `getDateByString`, or they would belong to the
 * real day.
 */
const setClock = (time: string) => {
  const [hours, minutes] = time.split(':').map(Number) as [number, number];
  jest.useFakeTimers({ now: new Date(2025, 0, 15, hours, minutes) });
};
afterEach(() => jest.useRealTimers());

/**
 * Runs across midnight. One time has seconds and the other has none, so both ways of writing are
 * covered.
 */
const night = {
  priceForEnergyAtDay: 0.4,
  priceForEnergyAtNight: 0.2,
  optimisedTariffStart: '22:00:00',
  optimisedTariffEnd: '06:00',
};
const afterMidnight = { ...night, optimisedTariffStart: '00:00', optimisedTariffEnd: '06:00:00' };

// In the first case the night gives 4 hours, 22:00 to 02:00, at 11 kW: 44 kWh at 0.2 are 8.8, the
// other 6 at 0.4 are 2.4, together 11.2. An `undefined` last column means that the night is out of
// reach, and then the optimized price must equal the boost price.
test.each([
  // Now, ready by, kWh, boost price, price with the night.
  ['20:00', '02:00', 50, night, 20, 11.2],
  ['20:00', '02:00', 40, night, 16, 8],
  ['20:00', '23:00', 10, night, 4, 2],
  ['20:00', '21:00', 10, night, 4, undefined],
  ['20:00', '07:00', 10, night, 4, undefined],
  ['01:00', '05:00', 10, night, 4, undefined],
  ['20:00', '05:00', 60, afterMidnight, 24, 13],
  // Before that night begins, there is only the day.
  ['20:00', '23:00', 10, afterMidnight, 4, undefined],
  ['01:00', '05:00', 10, afterMidnight, 4, 2],
  ['20:00', '02:00', 10, { ...night, optimisedTariffEnd: null }, 4, undefined],
])('at %s, ready by %s with %i kWh', (now, readyBy, targetCharge, tariff, boost, optimized) => {
  setClock(now);
  const plan = { chargeByTime: getDateByString(readyBy), targetCharge };
  expect(isOffPeakPossible(tariff, plan)).toBe(optimized !== undefined);
  expect(getBoostPrice(tariff, plan)).toBeCloseTo(boost);
  expect(getOptimizedPrice(tariff, plan, 11)).toBeCloseTo(optimized ?? boost);
});

test('a plan that has been open since yesterday is one for the coming night', () => {
  setClock('20:00');
  const plan = { chargeByTime: new Date(2025, 0, 14, 2), targetCharge: 50 };
  expect(isOffPeakPossible(night, plan)).toBe(true);
  expect(getOptimizedPrice(night, plan, 11)).toBeCloseTo(11.2);
});

test('a plan from yesterday is one for two o’clock also on the day that has no such hour', () => {
  // Where clocks skip from two to three on this day, 02:00 is missing today. The price must still
  // count the four hours from 22:00 to 02:00.
  jest.useFakeTimers({ now: new Date(2024, 2, 10, 20) });
  const plan = { chargeByTime: new Date(2024, 2, 9, 2), targetCharge: 50 };
  expect(getOptimizedPrice(night, plan, 11)).toBeCloseTo(11.2);
});

// Equal times mean a full day, 24 × 11 = 264, and not nothing. Half an hour gives 5.5 kWh, which
// is rounded to 6.
test.each([
  ['20:00', '06:00', 110],
  ['20:00', '08:00', 132],
  ['20:00', '20:00', 264],
  ['20:00', '20:30', 6],
])('from %s to %s the charge point delivers %i kWh at most', (now, readyBy, charge) => {
  setClock(now);
  expect(getMaxCharge(getDateByString(readyBy), 11)).toBe(charge);
});

// At 01:00 the start of `night` is read as 22:00 of the same day, which lies after 06:00, so no
// hours are left. `afterMidnight` is over at 07:00 and moves to the next day as a whole.
test.each([
  ['20:00', night, '22:00:00', '06:00'],
  // What is left of that night can't be planned any more.
  ['01:00', night, undefined, undefined],
  ['01:00', afterMidnight, '00:00', '06:00:00'],
  ['07:00', afterMidnight, '00:00', '06:00:00'],
  ['20:00', { ...night, optimisedTariffStart: null }, undefined, undefined],
])(
  'at %s the car can be ready for the night price within its hours',
  (now, tariff, from, until) => {
    setClock(now);
    expect(getReadyHours(tariff)).toEqual(from && { from, until });
  },
);
