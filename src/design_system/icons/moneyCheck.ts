/*
 * A rounded card of 19 by 12 with short lines for its writing.
 */
import type { IconDefinition } from './types';

export const moneyCheck: IconDefinition = {
  line: 'M4 6h16a1.5 1.5 0 0 1 1.5 1.5v9A1.5 1.5 0 0 1 20 18H4a1.5 1.5 0 0 1-1.5-1.5v-9A1.5 1.5 0 0 1 4 6zM6.5 10.5h5M6.5 14h3M14 14h3.5M17 9.5v1',
};
