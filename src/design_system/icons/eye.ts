import type { IconDefinition } from './types';

export const eye: IconDefinition = {
  line: 'M2 12c2.3-4.5 5.7-7 10-7s7.7 2.5 10 7c-2.3 4.5-5.7 7-10 7s-7.7-2.5-10-7zM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6z',
};
