/*
 * A dial of radius 7.5 around 12, 14, with its hand upright.
 */
import type { IconDefinition } from './types';

export const timer: IconDefinition = {
  line: 'M12 6.5a7.5 7.5 0 1 0 0 15 7.5 7.5 0 0 0 0-15zM12 10v4M10 2.5h4M12 2.5v4M18 6.5l1.5 1.5',
};
