/*
 * Checks that the middle is rounded to ten minutes only where the rounded time lies strictly
 * between both ends.
 */
import { getMiddle } from './getMiddle';

const at = (time: string) => new Date(`2026-03-08T${time}Z`);

test.each([
  ['10:00:00', '11:04:00', '10:30:00'],
  ['10:27:00', '10:33:00', '10:30:00'],
  ['10:26:00', '10:28:00', '10:27:00'],
  ['10:31:00', '10:31:00', '10:31:00'],
])('between %s and %s is %s', (start, end, middle) => {
  expect(getMiddle(at(start), at(end))).toEqual(at(middle));
});
