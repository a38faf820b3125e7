/*
 * Strokes a thin chevron pointing right, with its tip at x 16.
 */
import type { IconDefinition } from './types';

export const chevronRightLight: IconDefinition = { line: 'M9 5l7 7-7 7', weight: 1.5 };
