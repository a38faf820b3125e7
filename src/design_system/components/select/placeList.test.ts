/*
 * Checks to which side of a control 44 high the list opens, and how much of its rows is seen.
 */
import { placeList } from './placeList';

const phone = { start: 100, end: 812, frameHeight: 16 };

// In the last case 230 - 194 - 16 = 20 is left below and 150 - 100 - 16 = 34 above, so the list
// stands above and its 34 is raised to 88.
test.each([
  ['room below', { top: 200, rowsHeight: 240 }, { direction: 'top', rowsHeight: 240 }],
  ['room above only', { top: 700, rowsHeight: 240 }, { direction: 'bottom', rowsHeight: 240 }],
  ['a short list low down', { top: 700, rowsHeight: 40 }, { direction: 'top', rowsHeight: 40 }],
  [
    'more room below than above, yet not enough',
    { top: 200, end: 450, rowsHeight: 240 },
    { direction: 'top', rowsHeight: 190 },
  ],
  [
    'no room at all',
    { top: 150, end: 230, rowsHeight: 240 },
    { direction: 'bottom', rowsHeight: 88 },
  ],
])('%s', (_case, { top, ...room }, place) => {
  expect(placeList({ ...phone, top, bottom: top + 44, ...room })).toEqual(place);
});
