/*
 * Checks `isTopUpDue` at, above and below the threshold, with numbers and texts, and without a
 * threshold.
 */
import { isTopUpDue } from './isTopUpDue';

test.each([
  [10, '10', true],
  [10.01, '10', false],
  ['9.99', 10, true],
  [-5, 10, true],
  [0, 0, false],
  [0, '', false],
  [0, undefined, false],
  [undefined, 10, false],
])('a balance of %s is due at %s: %s', (amount, autoTopUpThreshHold, isDue) => {
  // An undefined amount stands for a missing balance.
  const balance = amount === undefined ? undefined : { amount };
  expect(isTopUpDue(balance, { autoTopUpThreshHold })).toBe(isDue);
});
