/*
 * Strokes a chevron pointing right, with its tip at x 16.
 */
import type { IconDefinition } from './types';

export const chevronRight: IconDefinition = { line: 'M9 5l7 7-7 7' };
