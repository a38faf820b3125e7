/*
 * Four arcs bulging to the right, growing from 5 to 19 units high.
 */
import type { IconDefinition } from './types';

export const nfcSignal: IconDefinition = {
  line: 'M6 9.5c1 1.6 1 3.4 0 5M10 7c2 3.2 2 6.8 0 10M14 4.5c3 4.8 3 10.2 0 15M18 2.5c3.7 6 3.7 13 0 19',
};
