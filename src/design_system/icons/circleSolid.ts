/*
 * Fills a disc of radius 10, made of two half arcs.
 */
import type { IconDefinition } from './types';

export const circleSolid: IconDefinition = { area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20z' };
