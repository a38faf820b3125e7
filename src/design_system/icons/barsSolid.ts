/*
 * Strokes three thick bars, with gaps as wide as the bars.
 */
import type { IconDefinition } from './types';

export const barsSolid: IconDefinition = { line: 'M4 6h16M4 12h16M4 18h16', weight: 3 };
