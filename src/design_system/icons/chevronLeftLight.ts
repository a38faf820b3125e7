/*
 * Strokes a thin chevron pointing left, with its tip at x 8.
 */
import type { IconDefinition } from './types';

export const chevronLeftLight: IconDefinition = { line: 'M15 5l-7 7 7 7', weight: 1.5 };
