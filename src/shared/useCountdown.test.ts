/*
 * Checks the seconds left of a fifteen-minute period for starts in the past, in the future and
 * absent.
 */
import { getRemainingSeconds } from './useCountdown';

const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString();

test.each([
  ['has just begun', inMinutes(0), 900],
  ['began ten minutes ago', inMinutes(-10), 300],
  ['is over', inMinutes(-20), 0],
  ['begins only later by the clock of this phone', inMinutes(10), 900],
  ['has no beginning', null, 0],
])('of a quarter of an hour that %s', (_, start, seconds) => {
  // The starts are computed when the table is built, a little before the test runs, so a second
  // may be lost.
  expect(Math.abs(getRemainingSeconds(start, 15) - seconds)).toBeLessThan(2);
});

test('nobody has more time left than he had, whatever the clock of this phone says', () => {
  const start = inMinutes(10);
  expect(getRemainingSeconds(start, 15)).toBe(900);
  jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 5 * 60_000);
  // The start is still five minutes ahead, so a fresh count would give 900 again; the end
  // remembered from the first call leaves 600.
  expect(Math.abs(getRemainingSeconds(start, 15) - 600)).toBeLessThan(2);
  jest.restoreAllMocks();
});
