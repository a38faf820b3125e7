/*
 * Draws a rounded rectangular face with three equal groups of contacts, their centres 9.2 apart.
 */
import { drawing } from './drawing';
import { contacts, framed, rectangle } from './shapes';

export const avcon = drawing('0 0 35 20', () => [
  framed(rectangle(0, 0, 35, 20, 2), 1.6, 1.4),
  ...[8.3, 17.5, 26.7].map((x) =>
    contacts(x, 10, [-2.1, -3.4, 1.5], [2.1, -3.4, 1.5], [0, 2.4, 2.6]),
  ),
]);
