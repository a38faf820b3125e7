/*
 * Outlines a car with a gap in its roof for a bolt.
 */
import type { IconDefinition } from './types';

export const carBolt: IconDefinition = {
  line: 'M3 20v-5.5a2 2 0 0 1 1.5-1.9L6.2 8.3A2 2 0 0 1 8.1 7H10M18 12.6l1.5.05A2 2 0 0 1 21 14.5V20M3 18h18M4.5 12.6H13M6.7 15.3v.01M17.3 15.3v.01M16.5 2 14 6.5h4L15.5 11',
};
