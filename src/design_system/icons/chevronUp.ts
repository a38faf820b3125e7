/*
 * Strokes a chevron pointing up, with its tip at y 8.5.
 */
import type { IconDefinition } from './types';

export const chevronUp: IconDefinition = { line: 'M5 15.5l7-7 7 7' };
