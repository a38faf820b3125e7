import { drawing } from './drawing';
import { circle, contacts } from './shapes';

/** The face has notches for the earth contacts at top and bottom. */
export const schuko = drawing('0 0 35 36', () => [
  circle(17.5, 18, 17.5)(),
  circle(17.5, 18, 15.6)(),
  'M14.3 4.47v4.6h6.4v-4.6a13.9 13.9 0 0 1 0 27.06v-4.6h-6.4v4.6a13.9 13.9 0 0 1 0-27.06z',
  contacts(17.5, 18, [-6.6, 0, 3], [6.6, 0, 3]),
]);
