import { hexToRgba } from './hexToRgba';

test.each([
  ['#EEF2EF', 0.85, 'rgba(238, 242, 239, 0.85)'],
  ['#fff', undefined, 'rgba(255, 255, 255, 1)'],
  ['#a3c', 1, 'rgba(170, 51, 204, 1)'],
  ['#EEF2EF80', 0.5, 'rgba(0, 0, 0, 0.5)'],
])('%s at %s', (hex, alpha, expected) => {
  expect(hexToRgba(hex, alpha)).toBe(expected);
});
