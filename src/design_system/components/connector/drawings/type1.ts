import { drawing } from './drawing';
import { circle, contacts, framed } from './shapes';

/** Two power contacts, two signal contacts and the earth below. */
export const type1 = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-5.7, -5.2, 3.7], [5.7, -5.2, 3.7]),
  contacts(17.5, 17.5, [-8.5, 3.9, 2], [8.5, 3.9, 2], [0, 7.7, 3.3]),
]);
