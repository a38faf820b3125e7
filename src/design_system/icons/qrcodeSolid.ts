/*
 * Three filled squares with open windows. Each window runs clockwise and its square
 * counter-clockwise, so the nonzero fill rule leaves a hole; keep the directions opposed.
 */
import type { IconDefinition } from './types';

export const qrcodeSolid: IconDefinition = {
  area: 'M4 2.5A1.5 1.5 0 0 0 2.5 4v6A1.5 1.5 0 0 0 4 11.5h6a1.5 1.5 0 0 0 1.5-1.5V4A1.5 1.5 0 0 0 10 2.5zm1.5 3h3v3h-3zM14 2.5A1.5 1.5 0 0 0 12.5 4v6a1.5 1.5 0 0 0 1.5 1.5h6a1.5 1.5 0 0 0 1.5-1.5V4A1.5 1.5 0 0 0 20 2.5zm1.5 3h3v3h-3zM4 12.5A1.5 1.5 0 0 0 2.5 14v6A1.5 1.5 0 0 0 4 21.5h6a1.5 1.5 0 0 0 1.5-1.5v-6a1.5 1.5 0 0 0-1.5-1.5zm1.5 3h3v3h-3z',
  line: 'M14.5 14.5H17V17M20.5 14.5v.01M14.5 20.5v.01M17.5 20.5h3V18',
};
