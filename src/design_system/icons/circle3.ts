/*
 * Strokes a ring and the digit 3, whose flat top is at y 8.
 */
import type { IconDefinition } from './types';

export const circle3: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM9.7 8h4.5l-2.6 3a2.5 2.5 0 1 1-2.1 3.9',
};
