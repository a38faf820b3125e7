/*
 * An outline of 16 by 16 units with corners of radius 3.
 */
import type { IconDefinition } from './types';

export const square: IconDefinition = {
  line: 'M7 4h10a3 3 0 0 1 3 3v10a3 3 0 0 1-3 3H7a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3z',
};
