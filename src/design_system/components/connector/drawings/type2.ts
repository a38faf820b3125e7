import { drawing } from './drawing';
import { contacts, flatTopCircle, framed } from './shapes';

/** Two signal contacts above three phases, neutral and the earth in the middle. */
export const type2 = drawing('0 0 40 36', () => [
  framed(flatTopCircle(20, 16, 20, 16)),
  contacts(20, 16, [-5.2, -7.2, 2.4], [5.2, -7.2, 2.4]),
  contacts(20, 16, [-9.8, 1, 3.6], [0, 1, 3.6], [9.8, 1, 3.6]),
  contacts(20, 16, [-4.9, 9.4, 3.6], [4.9, 9.4, 3.6]),
]);
