/*
 * Two filled stops of radius 2.5, joined by a winding line from rim to rim.
 */
import type { IconDefinition } from './types';

export const route: IconDefinition = {
  area: 'M5.5 16.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5zM18.5 2.5a2.5 2.5 0 1 0 0 5 2.5 2.5 0 0 0 0-5z',
  line: 'M8 19h7.5a3.5 3.5 0 0 0 0-7h-7a3.5 3.5 0 0 1 0-7H16',
};
