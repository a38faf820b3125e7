/*
 * A filled triangle; the mark's bar and dot run against its direction, so both stay open as holes.
 */
import type { IconDefinition } from './types';

export const triangleExclamationSolid: IconDefinition = {
  area: 'M10.3 3.2a2 2 0 0 1 3.4 0l8.5 14.9a2 2 0 0 1-1.7 3H3.5a2 2 0 0 1-1.7-3zM12 8a1.3 1.3 0 0 0-1.3 1.3v4.2a1.3 1.3 0 0 0 2.6 0V9.3A1.3 1.3 0 0 0 12 8zm0 7.7a1.4 1.4 0 1 0 0 2.8 1.4 1.4 0 0 0 0-2.8z',
};
