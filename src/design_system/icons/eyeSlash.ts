import type { IconDefinition } from './types';

export const eyeSlash: IconDefinition = {
  line: 'M9.5 5.3A9.6 9.6 0 0 1 12 5c4.3 0 7.7 2.5 10 7a14.6 14.6 0 0 1-2.9 4M6.5 6.9A13.2 13.2 0 0 0 2 12c2.3 4.5 5.7 7 10 7 1.8 0 3.5-.4 5-1.3M9.9 9.9a3 3 0 0 0 4.2 4.2M4 4l16 16',
};
