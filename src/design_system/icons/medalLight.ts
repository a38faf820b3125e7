/*
 * Two ribbon bands over a disc of radius 6, in thinner strokes.
 */
import type { IconDefinition } from './types';

export const medalLight: IconDefinition = {
  line: 'M9.2 10.2 4.5 2.5h5l2.5 4.3 2.5-4.3h5l-4.7 7.7M12 9.5a6 6 0 1 0 0 12 6 6 0 0 0 0-12z',
  weight: 1.5,
};
