/*
 * A circle of radius 9 with an equator and a lens-shaped meridian.
 */
import type { IconDefinition } from './types';

export const globe: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM3 12h18M12 3c2.6 2.4 3.9 5.4 3.9 9s-1.3 6.6-3.9 9c-2.6-2.4-3.9-5.4-3.9-9S9.4 5.4 12 3z',
  weight: 1.75,
};
