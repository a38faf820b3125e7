/*
 * Strokes a head and shoulders whose ends run into a ring.
 */
import type { IconDefinition } from './types';

export const circleUser: IconDefinition = {
  line: 'M12 3a9 9 0 1 0 0 18 9 9 0 0 0 0-18zM12 6.5a3 3 0 1 0 0 6 3 3 0 0 0 0-6zM6.3 18.6c1-2.1 3-3.1 5.7-3.1s4.7 1 5.7 3.1',
};
