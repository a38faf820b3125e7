/*
 * A filled tag; its eyelet runs against the outline's direction and so stays a hole.
 */
import type { IconDefinition } from './types';

export const tagSolid: IconDefinition = {
  area: 'M3 4.5A1.5 1.5 0 0 1 4.5 3h6.7a2 2 0 0 1 1.4.6l7.8 7.8a2 2 0 0 1 0 2.8l-6.2 6.2a2 2 0 0 1-2.8 0l-7.8-7.8A2 2 0 0 1 3 11.2zM7.7 6.1a1.6 1.6 0 1 0 0 3.2 1.6 1.6 0 0 0 0-3.2z',
};
