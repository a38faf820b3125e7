/*
 * A filled letter G, whose outer arc has radius 10 and inner arc 6.
 */
import type { IconDefinition } from './types';

export const google: IconDefinition = {
  area: 'M19.43 5.31A10 10 0 1 0 21.8 10H12v4h5.66A6 6 0 1 1 16.46 7.99z',
};
