import { drawing } from './drawing';
import { circle, framed, rectangle } from './shapes';

/** A T-shaped slot, a straight one and the arched earth hole. */
export const nema520 = drawing('0 0 35 35', () => [
  framed(circle(17.5, 17.5, 17.5)),
  'M9.8 8.5h3.4v9.6H9.8v-3.1H7.2v-3.4h2.6z',
  rectangle(21.8, 8.5, 3.4, 9.6)(),
  'M13.9 28.2v-3.6a3.6 3.6 0 0 1 7.2 0v3.6z',
]);
