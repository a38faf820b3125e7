/*
 * Strokes a heavy chevron pointing down, with its tip at y 15.5.
 */
import type { IconDefinition } from './types';

export const chevronDownSolid: IconDefinition = { line: 'M5 8.5l7 7 7-7', weight: 3 };
