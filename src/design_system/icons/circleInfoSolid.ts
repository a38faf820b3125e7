/*
 * Fills a disc with two holes, the dot and stem of an i.
 */
import type { IconDefinition } from './types';

export const circleInfoSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm0 3.9a1.5 1.5 0 1 1 0 3 1.5 1.5 0 0 1 0-3zm0 4.6a1.3 1.3 0 0 1 1.3 1.3v4.7a1.3 1.3 0 0 1-2.6 0v-4.7a1.3 1.3 0 0 1 1.3-1.3z',
};
