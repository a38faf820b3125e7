/*
 * A plug whose right side stays undrawn to make room for the bolt.
 */
import type { IconDefinition } from './types';

export const plugBolt: IconDefinition = {
  line: 'M8 3v4M14 3v4M5 7h12M6.5 7v4a4.5 4.5 0 0 0 5 4.5M11 15.5V21M18.5 11.5 15.5 16h5L17.5 20.5',
};
