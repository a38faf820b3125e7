/*
 * Fills a disc with one cross-shaped hole centred on 12,12.
 */
import type { IconDefinition } from './types';

export const circleXmarkSolid: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM8.9 7.4 12 10.5l3.1-3.1 1.5 1.5-3.1 3.1 3.1 3.1-1.5 1.5-3.1-3.1-3.1 3.1-1.5-1.5 3.1-3.1-3.1-3.1z',
};
