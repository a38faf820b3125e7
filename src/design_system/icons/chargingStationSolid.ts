/*
 * Draws a charging station with a filled body and a stroked hose that starts inside the body's
 * edge.
 */
import type { IconDefinition } from './types';

export const chargingStationSolid: IconDefinition = {
  area: 'M6 2a3 3 0 0 0-3 3v15h-.5a1 1 0 0 0 0 2h13a1 1 0 0 0 0-2H15V5a3 3 0 0 0-3-3zm4.6 4.5a.9.9 0 0 0-1.65-.4L6.3 10.9a.9.9 0 0 0 .8 1.35h2l-1.7 3.3a.9.9 0 0 0 1.6.8l2.8-5.1a.9.9 0 0 0-.8-1.3H9.1l1.4-2.6a.9.9 0 0 0 .1-.85z',
  line: 'M14 13h1a2 2 0 0 1 2 2v2a2 2 0 0 0 4 0V9l-3.5-3.5',
};
