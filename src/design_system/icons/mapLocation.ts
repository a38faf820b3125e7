/*
 * A stroked pin with a filled dot, over a folded sheet left open behind it.
 */
import type { IconDefinition } from './types';

export const mapLocation: IconDefinition = {
  area: 'M12 5.2a1.9 1.9 0 1 0 0 3.8 1.9 1.9 0 0 0 0-3.8z',
  line: 'M12 15.5c-3.3-3.5-5-6.2-5-8.4a5 5 0 0 1 10 0c0 2.2-1.7 4.9-5 8.4zM6 12.3l-3 1.2V21l6-2 6 2 6-2v-7.5l-3 1',
};
