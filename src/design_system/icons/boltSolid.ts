/*
 * Fills and strokes one bolt outline, which thickens it by 0.75.
 */
import type { IconDefinition } from './types';

export const boltSolid: IconDefinition = {
  area: 'M13.5 3 5.5 13.5h5.5L10.5 21l8-10.5H13z',
  line: 'M13.5 3 5.5 13.5h5.5L10.5 21l8-10.5H13z',
  weight: 1.5,
};
