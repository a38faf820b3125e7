/*
 * Lid and bin are separate areas with a gap of 1.5 between them. The two slots run against the
 * bin's direction and stay open.
 */
import type { IconDefinition } from './types';

export const trashSolid: IconDefinition = {
  area: 'M9 2.5a1.5 1.5 0 0 0-1.4 1L7 5H4a1 1 0 0 0 0 2h16a1 1 0 1 0 0-2h-3l-.6-1.5a1.5 1.5 0 0 0-1.4-1zM5 8.5l.9 11.6A2 2 0 0 0 7.9 22h8.2a2 2 0 0 0 2-1.9L19 8.5zM9.1 11a.9.9 0 0 1 1.8 0v7.5a.9.9 0 0 1-1.8 0zM13.1 11a.9.9 0 0 1 1.8 0v7.5a.9.9 0 0 1-1.8 0z',
};
