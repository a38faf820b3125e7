/*
 * Strokes two chevrons pointing right, with tips at x 12 and 20.
 */
import type { IconDefinition } from './types';

export const anglesRight: IconDefinition = { line: 'M5 5l7 7-7 7M13 5l7 7-7 7' };
