import { calculateRemainingAllowance, getCurrentSmartChargingSchedule } from './sessionRules';

test.each([
  [{ maxAllowanceWh: 900, freeEnergyWh: 250 }, 650],
  [{ maxAllowanceWh: 900, freeEnergyWh: '250' }, 650],
  [{ maxAllowanceWh: 900, freeEnergyWh: 0 }, 0],
  [{ freeEnergyWh: 250 }, 0],
  [null, 0],
])('%j leaves %d Wh for free', (lastPeriod, remaining) => {
  expect(calculateRemainingAllowance(lastPeriod as never)).toBe(remaining);
});

const at = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();
test.each([
  ['the last entry whose time has come', [at(-20), at(-10), at(10)], 1],
  ['not one without a time', [at(-20), 'soon', at(10)], 0],
  ['none before the first', [at(10), at(20)], -1],
  ['none of an empty plan', [], -1],
])('in force is %s', (_, times, index) => {
  const schedule = times.map((timestamp) => ({ timestamp, type: 'charging' }));
  // Whether it is the first one is asked by identity.
  expect(getCurrentSmartChargingSchedule(schedule)).toBe(schedule[index] ?? null);
});
