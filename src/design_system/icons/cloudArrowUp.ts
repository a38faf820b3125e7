/*
 * Outlines a cloud, open at the bottom for a rising arrow.
 */
import type { IconDefinition } from './types';

export const cloudArrowUp: IconDefinition = {
  line: 'M7 19a4.5 4.5 0 0 1-.6-8.96 6 6 0 0 1 11.5 1.200A3.9 3.9 0 0 1 17.5 19M12 20v-8M8.8 14.7 12 11.500l3.2 3.2',
};
