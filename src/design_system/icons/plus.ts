/*
 * Two strokes of 14 units that cross in the grid's centre.
 */
import type { IconDefinition } from './types';

export const plus: IconDefinition = { line: 'M12 5v14M5 12h14' };
