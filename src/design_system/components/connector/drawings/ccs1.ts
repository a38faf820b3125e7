import { drawing } from './drawing';
import { circle, contacts, cradle, framed } from './shapes';

/** A type 1 face. Its direct-current part is only outlined, so that nobody takes it for `ccs2`. */
export const ccs1 = drawing('0 0 24 35', () => [
  framed(circle(12, 12, 12), 1.3, 1.1),
  contacts(12, 12, [-3.7, -3.5, 2.3], [3.7, -3.5, 2.3]),
  contacts(12, 12, [-5.8, 2.5, 1.4], [5.8, 2.5, 1.4], [0, 5.4, 2.2]),
  cradle(12, 12, 13.2, 22, 35, 5)(),
  cradle(12, 12, 13.2, 22, 35, 5)(1.5),
  contacts(12, 29.7, [-4.8, 0, 2.4], [4.8, 0, 2.4]),
]);
