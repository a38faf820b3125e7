/*
 * The same heart is filled and stroked: the default stroke of 2 adds 1 unit around it, so change
 * both paths together.
 */
import type { IconDefinition } from './types';

export const heartSolid: IconDefinition = {
  area: 'M12 20.5C6 16 3 12.4 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 3.5-3 7.1-9 11.6z',
  line: 'M12 20.5C6 16 3 12.4 3 8.9A4.9 4.9 0 0 1 7.9 4c1.7 0 3.2.9 4.1 2.3C12.9 4.9 14.4 4 16.1 4A4.9 4.9 0 0 1 21 8.9c0 3.5-3 7.1-9 11.6z',
};
