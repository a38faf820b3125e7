import type { PropertyRow } from '../kit';

/** The three forms in which components take an icon. */
export const iconProperties = {
  icon: {
    name: 'icon',
    options: 'IconDefinition',
    description: 'Sets an icon of the design system.',
  },
  customSVG: {
    name: 'customSVG',
    options: `{
  viewBox: string
  d: string
  fillRule?: 'evenodd' | 'nonzero'
  clipRule?: 'evenodd' | 'nonzero'
}`,
    description: 'A custom vector icon, given as a record.',
  },
  externalSVG: {
    name: 'externalSVG',
    options: 'ReactElement',
    description: 'A vector icon from a file of its own.',
  },
} satisfies Record<string, PropertyRow>;
