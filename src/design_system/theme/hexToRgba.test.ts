/*
 * Checks that hex, rgb() and named colours come out as rgba(), that a colour's own alpha gives way
 * to the argument, and that unreadable text turns black.
 */
import { hexToRgba } from './hexToRgba';

test.each([
  ['#EEF2EF', 0.85, 'rgba(238, 242, 239, 0.85)'],
  ['#fff', undefined, 'rgba(255, 255, 255, 1)'],
  ['#a3c', 1, 'rgba(170, 51, 204, 1)'],
  ['#EEF2EF80', 0.5, 'rgba(238, 242, 239, 0.5)'],
  ['rgb(97, 231, 117)', 0.55, 'rgba(97, 231, 117, 0.55)'],
  ['white', 0.8, 'rgba(255, 255, 255, 0.8)'],
  ['no colour', 0.8, 'rgba(0, 0, 0, 0.8)'],
])('%s at %s', (color, alpha, expected) => {
  expect(hexToRgba(color, alpha)).toBe(expected);
});
