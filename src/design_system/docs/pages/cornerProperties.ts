/*
 * Builds five documentation rows, one for the whole box and one per corner, all with the same
 * optional default.
 */
import type { PropertyRow } from '../kit';

/** The properties that square the corners of a rounded box. */
export const cornerProperties = (byDefault?: string): PropertyRow[] => [
  {
    name: 'sharpBorder',
    options: 'boolean',
    default: byDefault,
    description: 'When set, removes the default border radius.',
  },
  ...['TopLeft', 'TopRight', 'BottomLeft', 'BottomRight'].map((corner) => ({
    name: `sharp${corner}Border`,
    options: 'boolean',
    default: byDefault,
    description: `When set, removes the default border radius of the ${toWords(corner)} corner.`,
  })),
];

/**
 * Turns TopLeft into 'top left'; \B keeps the first capital from getting a space before it.
 */
const toWords = (name: string) => name.replace(/\B[A-Z]/, ' $&').toLowerCase();
