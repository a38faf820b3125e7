/*
 * Fills a disc with a bolt-shaped hole, wound the opposite way.
 */
import type { IconDefinition } from './types';

export const circleBoltSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM13.6 5.5 12.7 10.7h3.8L10.4 18.5l.9-5.2H7.5z',
};
