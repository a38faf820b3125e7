/*
 * Strokes a right arrow whose shaft and head meet at 20,12.
 */
import type { IconDefinition } from './types';

export const arrowRight: IconDefinition = { line: 'M4 12h16M13 5l7 7-7 7' };
