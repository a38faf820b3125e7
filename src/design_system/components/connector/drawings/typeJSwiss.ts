/*
 * Draws three contacts in a six-sided face, the middle one 3.4 lower than the others.
 */
import { drawing } from './drawing';
import { polygon } from './polygon';
import { contacts, framed } from './shapes';

export const typeJSwiss = drawing('0 0 35 22', () => [
  framed(polygon(2.5, [7, 0], [28, 0], [35, 11], [28, 22], [7, 22], [0, 11]), 1.7, 1.5),
  contacts(17.5, 11, [-7.8, -1.2, 2.6], [0, 2.2, 2.6], [7.8, -1.2, 2.6]),
]);
