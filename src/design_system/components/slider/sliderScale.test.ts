/*
 * Checks the arithmetic of the slider: from a place to a value and back, the limits that
 * neighbouring thumbs set, and which thumb a press takes.
 */
import { limitThumb, nearestThumb, toRatio, toValue } from './sliderScale';

/**
 * There are 19 steps from 1 to 20: the place 0.49 is 9.31 steps along, rounds to 9 and gives 10.
 */
const scale = { minimumValue: 1, maximumValue: 20, step: 1 };

test.each([
  [0, scale, 1],
  [0.49, scale, 10],
  [1, scale, 20],
  // 1 + 7 * 0.1 is 1.7000000000000002.
  [7 / 190, { ...scale, step: 0.1 }, 1.7],
  // The last step would lead past the end.
  [1, { minimumValue: 1, maximumValue: 21.6, step: 1 }, 21.6],
  [0.5, { minimumValue: 0, maximumValue: 0, step: 1 }, 0],
])('the place %d on %j is the value %d', (ratio, on, value) => {
  // `toBe` compares exactly, so a leftover rounding error fails here.
  expect(toValue(ratio, on)).toBe(value);
});

test.each([
  [10.5, scale, 0.5],
  [0, scale, 0],
  [99, scale, 1],
  [1, { minimumValue: 1, maximumValue: 1, step: 1 }, 0],
])('the value %d on %j lies at %d', (value, on, ratio) => {
  expect(toRatio(value, on)).toBe(ratio);
});

test('thumbs of a range stay in their order and a step apart', () => {
  // The neighbour at 15 less one step leaves 14 as the highest value.
  expect(limitThumb(18, 0, [5, 15], scale)).toBe(14);
  expect(limitThumb(2, 1, [5, 15], scale)).toBe(6);
  expect(limitThumb(30, 1, [5, 15], scale)).toBe(20);
});

test.each([
  [0.1, [0.2, 0.7], 0],
  [0.6, [0.2, 0.7], 1],
  // Both thumbs lie at the end: only the first can leave it.
  [0.9, [1, 1], 0],
  [0.1, [0, 0], 1],
])('a press at %d between %j moves thumb %d', (place, positions, thumb) => {
  // In a tie the first thumb stays chosen unless the press lies beyond it, as 0.1 lies beyond 0.
  expect(nearestThumb(place, positions)).toBe(thumb);
});
