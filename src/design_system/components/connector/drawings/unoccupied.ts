import { drawing } from './drawing';

/** A charge point that is free. */
export const unoccupied = drawing('0 0 27 35', () => [
  'M2.5 4a4 4 0 0 1 4-4h14a4 4 0 0 1 4 4v27.5H26a1 1 0 0 1 1 1V35H0v-2.5a1 1 0 0 1 1-1h1.5z',
  'M6.3 14.8l2.5-2.5 3 3 6-7.1 2.7 2.3-8.5 10z',
]);
