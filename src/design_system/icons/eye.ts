/*
 * Strokes an eye's outline and fills its pupil, centred on 12,12.
 */
import type { IconDefinition } from './types';

export const eye: IconDefinition = {
  line: 'M2 12c2.4-4.9 5.8-7.3 10-7.3s7.6 2.4 10 7.3c-2.4 4.9-5.8 7.3-10 7.3S4.4 16.9 2 12z',
  area: 'M12 8.5a3.5 3.5 0 1 0 0 7 3.5 3.5 0 0 0 0-7z',
};
