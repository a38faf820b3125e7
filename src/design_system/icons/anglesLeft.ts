/*
 * Strokes two chevrons pointing left, with tips at x 12 and 4.
 */
import type { IconDefinition } from './types';

export const anglesLeft: IconDefinition = { line: 'M19 5l-7 7 7 7M11 5l-7 7 7 7' };
