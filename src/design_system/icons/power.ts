/*
 * A ring of radius 8, open at the top for the upright stroke.
 */
import type { IconDefinition } from './types';

export const power: IconDefinition = {
  line: 'M12 3v9M7.1 6.1a8 8 0 1 0 9.8 0',
};
