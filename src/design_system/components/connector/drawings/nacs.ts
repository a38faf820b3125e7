import { drawing } from './drawing';
import { polygon } from './polygon';
import { contacts, framed } from './shapes';

/** A face that narrows downwards: two power contacts above the earth and two signal contacts. */
export const nacs = drawing('0 0 35 31', () => [
  framed(polygon(9, [0, 0], [35, 0], [28, 31], [7, 31])),
  contacts(17.5, 12, [-6.2, 0, 4.1], [6.2, 0, 4.1]),
  contacts(17.5, 12, [-6.2, 8.6, 1.7], [0, 10, 2.9], [6.2, 8.6, 1.7]),
]);
