/*
 * A filled dial with the hand left out as a slot; the buttons on top are strokes.
 */
import type { IconDefinition } from './types';

export const timerSolid: IconDefinition = {
  area: 'M12 5.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17zm0 3.3a1.2 1.2 0 0 1 1.2 1.2v4a1.2 1.2 0 0 1-2.4 0v-4A1.2 1.2 0 0 1 12 8.8z',
  line: 'M10 2.5h4M12 2.5v3M18.3 5.7l1.7 1.7',
};
