/*
 * An outlined bin with two bars, at half the default stroke width.
 */
import type { IconDefinition } from './types';

export const trashThin: IconDefinition = {
  line: 'M4 7h16M9 7V5a1 1 0 0 1 1-1h4a1 1 0 0 1 1 1v2M6 7l1 12a1 1 0 0 0 1 1h8a1 1 0 0 0 1-1l1-12M10 11v5M14 11v5',
  weight: 1,
};
