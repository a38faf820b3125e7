import type { PropertyRow } from '../kit';

/** The properties that square the corners of a rounded box. */
export const cornerProperties = (byDefault?: string): PropertyRow[] => [
  {
    name: 'sharpBorder',
    options: 'boolean',
    default: byDefault,
    description: 'When set, removes the default border radius.',
  },
  ...['Top left', 'Top right', 'Bottom left', 'Bottom right'].map((corner) => ({
    name: `sharp${corner.replace(/ ./, (start) => start.slice(1).toUpperCase())}Border`,
    options: 'boolean',
    default: byDefault,
    description: `When set, removes the default border radius of the ${corner.toLowerCase()} corner.`,
  })),
];
