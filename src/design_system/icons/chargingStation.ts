/*
 * Strokes a charging station: body, base, bolt and hose, in that order.
 */
import type { IconDefinition } from './types';

export const chargingStation: IconDefinition = {
  line: 'M4 21V5a2 2 0 0 1 2-2h6a2 2 0 0 1 2 2v16M2.5 21h13M9.7 7 7.3 11.5h3.4L8.3 16M14 13h1a2 2 0 0 1 2 2v2a2 2 0 0 0 4 0V9l-3.5-3.5',
};
