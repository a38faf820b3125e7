/*
 * Fills a funnel and strokes a small cross at its lower right.
 */
import type { IconDefinition } from './types';

export const filterXmark: IconDefinition = {
  area: 'M4 4h16a1 1 0 0 1 .8 1.6l-6.3 7.8v6a1 1 0 0 1-1.5.9l-3-1.8a1 1 0 0 1-.5-.9v-4.2L3.2 5.6A1 1 0 0 1 4 4z',
  line: 'M16.5 16.5l5 5M21.5 16.5l-5 5',
};
