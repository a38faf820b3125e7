/*
 * `signInLeft` mirrored: each x there is 24 minus x here.
 */
import type { IconDefinition } from './types';

export const signInRight: IconDefinition = {
  line: 'M14 4h4a2 2 0 0 1 2 2v12a2 2 0 0 1-2 2h-4M4 12h10.5M10.5 8l4 4-4 4',
};
