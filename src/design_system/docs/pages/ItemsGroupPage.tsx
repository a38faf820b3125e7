/*
 * Renders the documentation page for ItemsGroup, with one sample of two stacked items, its code
 * and the table of props.
 */
import { Item, ItemsGroup } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { cornerProperties } from '../properties';

export const ItemsGroupPage = () => (
  <PageContainer>
    <PageTitle>ItemsGroup</PageTitle>
    <SectionDescription spacingBelow="s">
      A simple layout block that wraps items and puts a particular border radius around them.
    </SectionDescription>
    <SectionDescription>
      The spacing between the elements inside a group must be the theme&apos;s constant
      spacingItemsGroup.
    </SectionDescription>
    <Showcase>
      <Addresses />
    </Showcase>
    <CodeSnippet>{codeOf(Addresses)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Both items show this same entry. The ellipsis is part of the text, so it appears even where
 * there is room for more.
 */
const address = {
  title: '28 Garden Str',
  description: 'At the blue parking zone opposite to the French Cultu…',
};

/**
 * The gap has to be passed explicitly, as rowGap is 0 by default and the items would touch. The
 * items ask for sharp corners and leave the rounding to the group around them. The address is
 * spread last, so a key added to it would override a prop written before it.
 */
const Addresses = () => {
  const { theme } = useTheme();
  return (
    <ItemsGroup rowGap={theme.spacingItemsGroup}>
      <Item size="L" sharpBorder {...address} />
      <Item size="L" sharpBorder {...address} />
    </ItemsGroup>
  );
};

/**
 * Both gaps are listed with a default of 0.
 */
const properties = [
  {
    name: 'direction',
    options: 'row | column',
    default: 'column',
    description: "Defines the group's direction.",
  },
  { name: 'rowGap', options: 'number', default: '0', description: "Defines the group's row gap." },
  {
    name: 'columnGap',
    options: 'number',
    default: '0',
    description: "Defines the group's column gap.",
  },
  ...cornerProperties('false'),
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: 'Custom styles for the group.',
  },
];
