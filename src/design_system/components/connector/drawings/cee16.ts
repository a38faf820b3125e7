/*
 * Draws three contacts in a keyed face, the lowest one the largest.
 */
import { drawing } from './drawing';
import { contacts, keyedFace } from './shapes';

export const cee16 = drawing('0 0 35 35', () => [
  keyedFace(17.5, 17.5, 17.5, 5.2),
  contacts(17.5, 17.5, [-7, -4, 3], [7, -4, 3], [0, 7.6, 3.8]),
]);
