/*
 * A lens of radius 6.5 with its handle towards the lower right.
 */
import type { IconDefinition } from './types';

export const magnifyingGlass: IconDefinition = {
  line: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13zM15.5 15.5L20.5 20.5',
};
