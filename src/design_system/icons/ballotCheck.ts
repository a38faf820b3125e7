/*
 * Outlines a box with two ticked rows, 7 units apart.
 */
import type { IconDefinition } from './types';

export const ballotCheck: IconDefinition = {
  line: 'M6 3h12a2 2 0 0 1 2 2v14a2 2 0 0 1-2 2H6a2 2 0 0 1-2-2V5a2 2 0 0 1 2-2zM7.5 8.5 8.8 9.8 11 7.2M14 8.5h2.5M7.5 15.5l1.3 1.3 2.2-2.6M14 15.5h2.5',
};
