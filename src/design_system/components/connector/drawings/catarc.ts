import { drawing } from './drawing';
import { contacts, flatTopCircle, framed } from './shapes';

/** Two direct-current contacts among seven small ones. */
export const catarc = drawing('0 0 38 36', () => [
  framed(flatTopCircle(19, 17, 19, 17)),
  contacts(19, 17, [-7.4, -0.4, 4.4], [7.4, -0.4, 4.4]),
  contacts(19, 17, [-8.2, -8.9, 1.7], [-2.8, -9.8, 1.7], [2.8, -9.8, 1.7], [8.2, -8.9, 1.7]),
  contacts(19, 17, [-7, 8.8, 1.7], [0, 8.8, 2.3], [7, 8.8, 1.7]),
]);
