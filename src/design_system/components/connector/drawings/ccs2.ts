import { drawing } from './drawing';
import { contacts, cradle, flatTopCircle } from './shapes';

/** A type 2 face above the direct-current part. */
export const ccs2 = drawing('0 0 26 35', () => [
  flatTopCircle(13, 9.5, 13, 9.5, 3)(),
  contacts(13, 9.5, [-3.6, -5.2, 1.6], [3.6, -5.2, 1.6]),
  contacts(13, 9.5, [-7.2, 0.4, 2.3], [0, 0.4, 2.3], [7.2, 0.4, 2.3]),
  contacts(13, 9.5, [-3.7, 6.5, 2.3], [3.7, 6.5, 2.3]),
  cradle(13, 9.5, 14.6, 24, 35, 6)(),
  contacts(13, 29, [-6, 0, 3], [6, 0, 3]),
]);
