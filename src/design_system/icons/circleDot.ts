/*
 * Strokes a ring and fills a separate dot at its centre.
 */
import type { IconDefinition } from './types';

export const circleDot: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18z',
  area: 'M12 7a5 5 0 1 0 0 10 5 5 0 0 0 0-10z',
};
