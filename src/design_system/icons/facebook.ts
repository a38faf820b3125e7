/*
 * Fills a disc with a letter-shaped hole that reaches the bottom rim.
 */
import type { IconDefinition } from './types';

export const facebook: IconDefinition = {
  area: 'M12 2a10 10 0 1 0 0 20 10 10 0 0 0 0-20zM10.6 21.9v-7H8v-2.8h2.6V9.9c0-2.5 1.5-3.9 3.7-3.9 1.1 0 2.1.2 2.1.2v2.4h-1.2c-1.2 0-1.6.8-1.6 1.5v2h2.7l-.4 2.8h-2.3v7z',
};
