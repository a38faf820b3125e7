/*
 * Strokes two axes and four bars that stand on y 16.
 */
import type { IconDefinition } from './types';

export const chartBar: IconDefinition = {
  line: 'M3.5 3.5V18a2 2 0 0 0 2 2h15M8 16v-3M12 16V7M16 16v-6M20 16v-2',
};
