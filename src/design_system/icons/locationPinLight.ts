/*
 * A drop with its tip at 12, 21.5 around a small ring.
 */
import type { IconDefinition } from './types';

export const locationPinLight: IconDefinition = {
  line: 'M12 21.5c-4.7-5.2-7-9.1-7-11.9a7 7 0 0 1 14 0c0 2.8-2.3 6.7-7 11.9zM12 7a2.6 2.6 0 1 0 0 5.2A2.6 2.6 0 0 0 12 7z',
  weight: 1.5,
};
