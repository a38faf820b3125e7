/*
 * Draws a struck-out eye, with only the half of the pupil below the slash filled.
 */
import type { IconDefinition } from './types';

export const eyeSlash: IconDefinition = {
  line: 'M9 5.1c1-.3 2-.4 3-.4 4.2 0 7.6 2.4 10 7.3-.7 1.4-1.4 2.6-2.3 3.5M6.3 6.5C4.7 7.7 3.2 9.5 2 12c2.4 4.9 5.8 7.3 10 7.3 2.1 0 4-.6 5.7-1.8M3.5 3.5l17 17',
  area: 'M9.5 9.5a3.5 3.5 0 0 0 5 5z',
};
