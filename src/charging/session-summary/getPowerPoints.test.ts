/*
 * Checks where getPowerPoints adds zeros between samples.
 */
import { getPowerPoints } from './getPowerPoints';

// 60 seconds add nothing; 10:00:30 to 10:05:00 is 270 and gets two zeros. Samples in reverse have
// a negative gap and stay as they are.
test.each([
  [['10:00:00'], ['10:00:00']],
  [
    ['10:00:00', '10:01:00'],
    ['10:00:00', '10:01:00'],
  ],
  [
    ['10:00:00', '10:00:30', '10:05:00'],
    ['10:00:00', '10:00:30', '10:00:31 0', '10:04:59 0', '10:05:00'],
  ],
  [
    ['10:05:00', '10:00:00'],
    ['10:05:00', '10:00:00'],
  ],
])('samples at %j give the points %j', (samples, points) => {
  const history = samples.map((time) => ({ timestamp: `2026-03-08T${time}Z`, value: '7.2' }));
  const shown = getPowerPoints(history).map(
    ({ time, value }) => time.toISOString().slice(11, 19) + (value === 7.2 ? '' : ` ${value}`),
  );
  expect(shown).toEqual(points);
});
