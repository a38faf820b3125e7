/*
 * An arrow that points left into a frame open on its right.
 */
import type { IconDefinition } from './types';

export const signInLeft: IconDefinition = {
  line: 'M10 4H6a2 2 0 0 0-2 2v12a2 2 0 0 0 2 2h4M20 12H9.5M13.5 8l-4 4 4 4',
};
