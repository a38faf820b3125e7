/*
 * Checks where the label of a point goes in a container 300 wide.
 */
import { placeTimeLabel } from './placeTimeLabel';

/**
 * At x 278 half the width reaches 278 + 22 = 300, so the label moves back by all 44.
 */
const size = { width: 44, height: 20 };

test.each([
  ['in the middle', { x: 150, y: 30 }, { start: 130, top: 40 }],
  ['in the lower half', { x: 150, y: 100 }, { start: 130, top: 70 }],
  ['at the start', { x: 21, y: 30 }, { start: 21, top: 40 }],
  ['where it would just touch the end', { x: 278, y: 30 }, { start: 234, top: 40 }],
])('the time of a point %s', (_, point, place) => {
  expect(placeTimeLabel(point, size, 300)).toEqual(place);
});
