/*
 * Checks the two functions that prepare the home chart's series: which measurements count as out
 * of charge, and how both lists get common time bounds. Labels and scaling play no part here.
 */
import { getOutOfChargeItemsList, reconcileChartTimeBounds } from './chargeSeries';

/**
 * Times without a zone are read as local, the same for schedule and history, so the results don't
 * depend on where the tests run.
 */
const toSeries = (values: Record<string, number | null>) =>
  Object.entries(values).map(([time, value]) => ({ time: new Date(`2022-09-12T${time}`), value }));

const measured = toSeries({ '20:30': 1, '20:31': 2, '21:00': 3, '21:30': 4, '21:31': 5 });

// A gap ends a run just as a load does: zeros from 20:31 to the null at 21:00 keep 2 and 3. Zeros
// that no later point ends make no span and keep nothing.
test.each([
  ['zeros between two loads', { '20:30:59': 0, '21:29:59': 0, '21:30': 10.8 }, [2, 3, 4]],
  ['zeros up to a gap', { '20:30': 3, '20:31': 0, '21:00': null, '21:31': 3 }, [2, 3]],
  ['zeros up to the end', { '20:30': 3, '20:31': 0, '23:00': 0 }, []],
  ['none without a schedule', {}, []],
])('out of charge are %s', (_, schedule, expected) => {
  const points = getOutOfChargeItemsList(toSeries(schedule), measured);
  // Points outside the spans lose their value but not their place.
  expect(points.map(({ time }) => time)).toEqual(measured.map(({ time }) => time));
  expect(points.flatMap(({ value }) => value ?? [])).toEqual(expected);
});

const toPoints = (...entries: [hour: number, value: number | null][]) =>
  entries.map(([hour, value]) => ({ time: new Date(2022, 8, 12, hour), value }));

// In the second case the history gains an empty 20 and the schedule an empty 23. An empty list
// gives no bounds, so both sides are merely sorted.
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
  // Text keeps the order as given, even if the call were to sort the lists themselves.
  const given = JSON.stringify([schedule, history]);
  expect(reconcileChartTimeBounds(schedule, history)).toEqual({ chargingSchedule, powerHistory });
  expect(JSON.stringify([schedule, history])).toBe(given);
});
