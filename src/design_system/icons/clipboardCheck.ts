/*
 * Outlines a ticked clipboard whose top edge is left open behind the clip.
 */
import type { IconDefinition } from './types';

export const clipboardCheck: IconDefinition = {
  line: 'M9 4.5H7a2 2 0 0 0-2 2V19a2 2 0 0 0 2 2h10a2 2 0 0 0 2-2V6.5a2 2 0 0 0-2-2h-2M10 3h4a1 1 0 0 1 1 1v1.5a1 1 0 0 1-1 1h-4a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM8.8 13.8l2.2 2.2 4.2-4.5',
};
