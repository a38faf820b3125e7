/*
 * The strokes of `plugBolt`'s plug, with a cross in the bolt's place.
 */
import type { IconDefinition } from './types';

export const plugXmark: IconDefinition = {
  line: 'M8 3v4M14 3v4M5 7h12M6.5 7v4a4.5 4.5 0 0 0 5 4.5M11 15.5V21M15.5 13.5l5.5 5.5M21 13.5l-5.5 5.5',
};
