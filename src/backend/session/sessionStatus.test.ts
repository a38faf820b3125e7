import { hasActiveRunningSession } from './sessionStatus';

test.each([
  ['active', true],
  ['stopping', true],
  ['a status of a later backend', true],
  ['starting', false],
  ['waiting_for_start', false],
  ['pending', false],
  ['finished', false],
  ['failed', false],
  ['expired', false],
  [undefined, false],
])('%s: running is %s', (status, isRunning) => {
  expect(hasActiveRunningSession(status)).toBe(isRunning);
});
