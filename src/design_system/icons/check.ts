/*
 * Strokes a tick at weight 2.5, with its corner at 9.5,17.5.
 */
import type { IconDefinition } from './types';

export const check: IconDefinition = { line: 'M4.5 12.5l5 5 10-11', weight: 2.5 };
