/*
 * A filled house whose door is a notch in the outline itself.
 */
import type { IconDefinition } from './types';

export const houseSolid: IconDefinition = {
  area: 'M11.37 3.2a1 1 0 0 1 1.26 0l8 6.5a1 1 0 0 1 .37.78V19a2 2 0 0 1-2 2h-3.5v-7h-7v7H5a2 2 0 0 1-2-2v-8.52a1 1 0 0 1 .37-.78z',
};
