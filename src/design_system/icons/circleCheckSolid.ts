/*
 * Fills a disc with a tick-shaped hole, wound the opposite way.
 */
import type { IconDefinition } from './types';

export const circleCheckSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zm-4.2 8.9 2.9 2.9 5.5-5.9 1.6 1.5-7 7.5-4.5-4.5z',
};
