/*
 * Two diagonals from 6 to 18 that cross in the grid's centre.
 */
import type { IconDefinition } from './types';

export const xmark: IconDefinition = { line: 'M6 6l12 12M18 6L6 18' };
