/*
 * Draws five contacts in a keyed face, four of radius 2.8 and a larger one below.
 */
import { drawing } from './drawing';
import { contacts, keyedFace } from './shapes';

export const cee32 = drawing('0 0 35 35', () => [
  keyedFace(17.5, 17.5, 17.5, 5.2),
  contacts(17.5, 17.5, [-4.9, -6.8, 2.8], [4.9, -6.8, 2.8]),
  contacts(17.5, 17.5, [-8, 2.6, 2.8], [8, 2.6, 2.8], [0, 8, 3.7]),
]);
