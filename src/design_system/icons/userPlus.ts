/*
 * Head and shoulders on the left, a plus of 6 units on the right.
 */
import type { IconDefinition } from './types';

export const userPlus: IconDefinition = {
  line: 'M9.5 4a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7zM3 20c.5-3.7 2.9-5.5 6.5-5.5S15.5 16.3 16 20M19 8v6M16 11h6',
};
