/*
 * Strokes a ring and an i, whose dot is v.01.
 */
import type { IconDefinition } from './types';

export const circleInfo: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 11.5V16M12 8v.01',
};
