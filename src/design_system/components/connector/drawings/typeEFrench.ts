import { drawing } from './drawing';
import { circle, contacts, framed } from './shapes';

/** Two holes under the earth pin that stands out of the socket. */
export const typeEFrench = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-6.4, 2.8, 3], [6.4, 2.8, 3]),
  contacts(17.5, 17.5, [0, -6.6, 3.7], [0, -6.6, 1.7]),
]);
