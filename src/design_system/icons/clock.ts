/*
 * Strokes a clock face whose two hands meet at 12,12.
 */
import type { IconDefinition } from './types';

export const clock: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 7v5l3.5 2',
};
