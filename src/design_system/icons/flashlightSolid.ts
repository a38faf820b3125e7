/*
 * Fills a flashlight's head and body, 1.8 units apart, with a hole as switch.
 */
import type { IconDefinition } from './types';

export const flashlightSolid: IconDefinition = {
  area: 'M7 2a1 1 0 0 0-1 1v2.5h12V3a1 1 0 0 0-1-1zM6 7.3l2.5 3.5V20a2 2 0 0 0 2 2h3a2 2 0 0 0 2-2v-9.2L18 7.3zM12 11.5a1 1 0 0 1 1 1v2.5a1 1 0 0 1-2 0v-2.5a1 1 0 0 1 1-1z',
};
