import { drawing } from './drawing';
import { circle } from './shapes';

/** A charge point that is free: a tick in a disc of its own, which is cut out of the charge point. */
export const unoccupied = drawing('0 0 35 35', () => [
  'M2.5 4a4 4 0 0 1 4-4h12a4 4 0 0 1 4 4v10.4A11.5 11.5 0 0 0 19 35H0v-2.5a1 1 0 0 1 1-1h1.5z',
  'M13.3 3.4 7.5 11.9h3.6l-1 6.5 6-8.7h-3.7z',
  circle(25.5, 25.5, 9.5)(),
  'M19.8 25.9l2-2 2.4 2.4 4.8-5.7 2.2 1.8-6.8 8z',
]);
