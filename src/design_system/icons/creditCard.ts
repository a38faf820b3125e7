/*
 * Outlines a card with a full-width stripe at y 10.
 */
import type { IconDefinition } from './types';

export const creditCard: IconDefinition = {
  line: 'M5 5h14a2 2 0 0 1 2 2v10a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2V7a2 2 0 0 1 2-2zM3 10h18M7 15h3',
};
