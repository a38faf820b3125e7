/*
 * Outlines a flashlight, with a short upright stroke as its switch.
 */
import type { IconDefinition } from './types';

export const flashlight: IconDefinition = {
  line: 'M7 3h10v4l-2.5 3.5V20a1 1 0 0 1-1 1h-3a1 1 0 0 1-1-1v-9.5L7 7zM7 7h10M12 13v2',
};
