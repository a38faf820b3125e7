/*
 * Outlines two stacks of coins, the back one cut short where the front one begins.
 */
import type { IconDefinition } from './types';

export const coins: IconDefinition = {
  line: 'M14.5 4c-3.6 0-6.5 1.3-6.5 3s2.9 3 6.5 3S21 8.7 21 7s-2.9-3-6.5-3zM21 7v8c0 1.7-2.2 3-5 3.2M21 11c0 1.5-1.9 2.7-4.5 3M9.5 12C5.9 12 3 13.3 3 15s2.9 3 6.5 3 6.5-1.3 6.5-3-2.9-3-6.5-3zM3 15v3c0 1.7 2.9 3 6.5 3s6.5-1.3 6.5-3v-3',
};
