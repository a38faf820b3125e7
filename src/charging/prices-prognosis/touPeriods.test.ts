/*
 * Checks the helpers for price periods: which one runs now, how they fall into days, and where a
 * day's points lie.
 */
import { getPeriodLength, groupByDay, isCurrentPricingPeriod, toChartPoints } from './touPeriods';

test.each([
  ['2025-06-30', '15:00:00', 60, true],
  ['2025-06-30', '15:00:00', 15, true],
  ['2025-06-30', '15:15:00', 15, false],
  ['2025-06-30', '14:30:00', 60, false],
  ['2025-06-30', '15:00:00', 0, false],
  ['2025-07-01', '15:00:00', 60, false],
])('at 15:10 the period of %s %s with %i minutes runs: %s', (day, time, minutes, isCurrent) => {
  // Months count from 0, so 5 is June. The date is built in local time, as the tested function
  // reads local hours.
  jest.useFakeTimers({ now: new Date(2025, 5, 30, 15, 10) });
  expect(isCurrentPricingPeriod(day, time, minutes)).toBe(isCurrent);
  jest.useRealTimers();
});

test('days come in the order of their first price, and their lines follow the local clock', () => {
  const period = (atDay: string, atTime: string, pricePerKwh: number | null) => ({
    atDay,
    atTime,
    pricePerKwh,
  });
  // The periods priced 0 and null drop out, and with the first of them all of 2025-06-29.
  const days = groupByDay([
    period('2025-06-29', '23:00:00', 0),
    period('2025-06-30', '00:00:00', 0.1),
    period('2025-07-01', '00:00:00', 0.2),
    period('2025-06-30', '01:00:00', 0.3),
    period('2025-06-30', '02:00:00', null),
  ]);
  expect([...days.keys()]).toEqual(['2025-06-30', '2025-07-01']);
  // The first point stands at its start, 00:00; the second is moved from 01:00 to its end, 02:00.
  expect(toChartPoints(days.get('2025-06-30')!, getPeriodLength(1))).toEqual([
    { time: new Date(2025, 5, 30, 0), value: 0.1 },
    { time: new Date(2025, 5, 30, 2), value: 0.3 },
  ]);
});
