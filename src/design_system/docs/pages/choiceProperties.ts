import type { PropertyRow } from '../kit';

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
