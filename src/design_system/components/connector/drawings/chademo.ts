import { drawing } from './drawing';
import { circle, contacts, framed } from './shapes';

/** Two direct-current contacts between two groups of signal pins. */
export const chademo = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  contacts(17.5, 17.5, [-7.8, 0, 4.4], [7.8, 0, 4.4]),
  contacts(17.5, 17.5, [0, -8.4, 3.4], [0, -8.4, 1.4], [0, 8.4, 3.4], [0, 8.4, 1.4]),
]);
