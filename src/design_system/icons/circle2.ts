/*
 * Strokes a ring and the digit 2, whose base is at y 16.
 */
import type { IconDefinition } from './types';

export const circle2: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM9.7 9.6a2.3 2.3 0 1 1 4.1 1.8L9.6 16h4.9',
};
