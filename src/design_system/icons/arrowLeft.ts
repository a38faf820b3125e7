/*
 * Strokes a left arrow whose shaft and head meet at 4,12.
 */
import type { IconDefinition } from './types';

export const arrowLeft: IconDefinition = { line: 'M20 12H4M11 5l-7 7 7 7' };
