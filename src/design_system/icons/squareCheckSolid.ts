/*
 * A filled square whose tick runs against the outline's direction and so stays a hole.
 */
import type { IconDefinition } from './types';

export const squareCheckSolid: IconDefinition = {
  area: 'M7 3a4 4 0 0 0-4 4v10a4 4 0 0 0 4 4h10a4 4 0 0 0 4-4V7a4 4 0 0 0-4-4zM8.5 11.3l2.15 2.15 4.8-5.3 1.7 1.55-6.4 7.1-3.85-3.9z',
};
