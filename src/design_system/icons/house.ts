/*
 * Roof and walls as one closed outline, with a door 6 units square.
 */
import type { IconDefinition } from './types';

export const house: IconDefinition = {
  line: 'M4 10.5 12 4l8 6.5V19a1 1 0 0 1-1 1H5a1 1 0 0 1-1-1zM9 20v-6h6v6',
};
