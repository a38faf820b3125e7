import { drawing } from './drawing';
import { contacts, framed, rectangle } from './shapes';

/** An oval face: the earth between two signal contacts, above three phases and neutral. */
export const type3 = drawing('0 0 35 28', () => [
  framed(rectangle(0, 0, 35, 28, 13)),
  contacts(17.5, 14, [-6.6, -5, 1.9], [0, -5, 2.8], [6.6, -5, 1.9]),
  contacts(17.5, 14, [-9.6, 2.2, 2.8], [-3.4, 4.7, 2.8], [3.4, 4.7, 2.8], [9.6, 2.2, 2.8]),
]);
