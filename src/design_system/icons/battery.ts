/*
 * Builds five battery icons whose filled bar is 11 units wide at full charge.
 */
import type { IconDefinition } from './types';

/**
 * For example, 0.25 gives h2.75, while 0 leaves the area out.
 */
const battery = (charge: number): IconDefinition => ({
  line: 'M4 6h13a2 2 0 0 1 2 2v8a2 2 0 0 1-2 2H4a2 2 0 0 1-2-2V8a2 2 0 0 1 2-2zM22 11v2',
  area: charge > 0 ? `M5 9h${11 * charge}v6H5z` : undefined,
});

export const batteryEmpty = battery(0);
export const batteryQuarter = battery(0.25);
export const batteryHalf = battery(0.5);
export const batteryThreeQuarters = battery(0.75);
export const batteryFull = battery(1);
