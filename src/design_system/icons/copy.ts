/*
 * Outlines two sheets, the back one stopping short of the front.
 */
import type { IconDefinition } from './types';

export const copy: IconDefinition = {
  line: 'M10 8h9a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1h-9a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1zM15 5V4a1 1 0 0 0-1-1H5a1 1 0 0 0-1 1v11a1 1 0 0 0 1 1h1',
};
