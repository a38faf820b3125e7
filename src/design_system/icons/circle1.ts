/*
 * Strokes a ring and the digit 1, without any font.
 */
import type { IconDefinition } from './types';

export const circle1: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM10 9.4 12.4 8v8',
};
