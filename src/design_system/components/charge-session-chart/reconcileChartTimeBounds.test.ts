/*
 * Feeds unsorted and unequal lists to reconcileChartTimeBounds and checks the order, the added
 * empty points and that the input stays as it was.
 */
import { reconcileChartTimeBounds } from './reconcileChartTimeBounds';

const toPoints = (...entries: [hour: number, value: number | null][]) =>
  entries.map(([hour, value]) => ({ time: new Date(2022, 8, 12, hour), value }));

// In the first case the history sorts to 19 and 21. The schedule starts at 20 and gains an empty
// 19, while the history ends before 23 and gains an empty 23.
test.each([
  {
    name: 'the history begins earlier and ends earlier',
    schedule: toPoints([20, 3], [23, 10]),
    history: toPoints([21, 5], [19, 1]),
    chargingSchedule: toPoints([19, null], [20, 3], [23, 10]),
    powerHistory: toPoints([19, 1], [21, 5], [23, null]),
  },
  {
    name: 'the history begins later and ends later',
    schedule: toPoints([22, 10], [20, 3]),
    history: toPoints([21, 5], [23, 1]),
    chargingSchedule: toPoints([20, 3], [22, 10], [23, null]),
    powerHistory: toPoints([20, null], [21, 5], [23, 1]),
  },
  {
    name: 'there is no schedule',
    schedule: [],
    history: toPoints([21, 5], [19, 1]),
    chargingSchedule: [],
    powerHistory: toPoints([19, 1], [21, 5]),
  },
  {
    name: 'there is no history',
    schedule: toPoints([22, 10], [20, 3]),
    history: [],
    chargingSchedule: toPoints([20, 3], [22, 10]),
    powerHistory: [],
  },
])('$name', ({ schedule, history, chargingSchedule, powerHistory }) => {
  // Taken before the call, since sorting in place would change the order within these lists.
  const given = JSON.stringify([schedule, history]);
  expect(reconcileChartTimeBounds(schedule, history)).toEqual({ chargingSchedule, powerHistory });
  expect(JSON.stringify([schedule, history])).toBe(given);
});
