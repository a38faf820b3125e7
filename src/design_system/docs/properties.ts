/*
 * Gathers rows and type texts for component documentation. iconProperties is keyed by name so that
 * single rows can be picked, while cornerProperties and choiceProperties return a new array on
 * each call. In choiceProperties the control's name goes into the descriptions, and the rows of
 * more land right after errorMessage in the order given.
 */
import type { PropertyRow } from './kit';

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
 * Splits a name at its first inner capital and lowers it: TopLeft becomes 'Top Left', then 'top
 * left'. \B skips the capital at the start, and without a g flag only one space is put in, enough
 * for two words. It may stand below cornerProperties because it is read only when that function is
 * called.
 */
const toWords = (name: string) => name.replace(/\B[A-Z]/, ' $&').toLowerCase();

/** The properties that checkbox, radio button and toggle share, with `more` ones before the styles. */
export const choiceProperties = (
  control: string,
  onPress: string,
  more: PropertyRow[] = [],
): PropertyRow[] => [
  { name: 'label', options: 'string', description: `The label text of the ${control}.` },
  {
    name: 'checked',
    options: 'boolean',
    default: 'false',
    description: `Whether the ${control} is checked.`,
  },
  {
    name: 'disabled',
    options: 'boolean',
    default: 'false',
    description: "When set, the user can't interact with the component.",
  },
  {
    name: 'onPress',
    options: onPress,
    description: `Called after interaction with the ${control}.`,
  },
  { name: 'errorMessage', options: 'string', description: 'The text of the error message.' },
  ...more,
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    description: `Custom styles on the ${control}'s wrapper.`,
  },
  {
    name: 'containerTestID',
    options: 'string',
    description: "The test id of the component's container.",
  },
  {
    name: 'All properties of View',
    description: `The ${control}'s wrapper supports all properties of View.`,
  },
];

/** The type of a chart's points. */
export const pointsOptions = `{
  time?: Date
  value?: number | null
}[]`;

/**
 * The type is given as display text, so the compiler doesn't compare it with a component's real
 * type.
 */
export const formattedTimeProperty: PropertyRow = {
  name: 'formattedTime',
  options: '{startTime: string, midTime: string, endTime: string}',
  description: 'The formatted times of the chart.',
};

/**
 * A union written out as one string; the outer double quotes let the members keep their single
 * quotes unescaped.
 */
export const variantOptions =
  "'ac' | 'avcon' | 'cable' | 'catarc' | 'cee16' | 'cee32' | 'chademo' | 'combo1' | 'combo2' | 'ccs1' | 'ccs2'  | 'dc' | 'gb-t-ac' | 'inductive' | 'nema-5-20' | 'schuko' | 'nacs' | 'j1772' | 'type1' | 'type2' | 'type3' | 'type-e-french' | 'type-g-british' | 'type-j-swiss' | 'unoccupied'";
