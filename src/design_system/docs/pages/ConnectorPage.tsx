/*
 * Renders the documentation page for Connector, from sizes and plug variants to aliases, symbols
 * and colors, and ends with its table of props. Most samples go through Example, which takes
 * markup and code together. Plugs is shown three times, once per size, so it uses separate
 * Showcase blocks followed by a single CodeSnippet. The sample components take their data from
 * constants in this module or from the theme and keep no state.
 */
import { View } from 'react-native';

import { Connector } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { variantOptions } from '../properties';

export const ConnectorPage = () => (
  <PageContainer>
    <PageTitle>Connector</PageTitle>
    <SectionDescription>
      Draws a custom vector icon and supports sizes, variants and styling.
    </SectionDescription>
    <Example
      title="Sizes"
      description="Sizes available are 'S', 'M' and 'L'. 'S' is the default."
      code={codeOf(Sizes)}
      row
    >
      <Sizes />
    </Example>
    <SectionHeading>Plug Variants</SectionHeading>
    <SectionDescription spacingBelow="s">
      {"The component has several variants. The default is 'schuko'."}
    </SectionDescription>
    <Showcase row>
      <Plugs />
    </Showcase>
    <Showcase row>
      <Plugs size="M" />
    </Showcase>
    <Showcase row>
      <Plugs size="L" />
    </Showcase>
    <CodeSnippet>{codeOf(Plugs)}</CodeSnippet>
    <Example
      title="Connector aliases"
      description="Some plug types answer to more than one variant name."
      code={codeOf(Aliases)}
      gap="S"
    >
      <Aliases />
    </Example>
    <Example title="Custom Icon Variants" code={codeOf(Symbols)} row>
      <Symbols />
    </Example>
    <Example title="Connector color" code={codeOf(Colors)} row>
      <Colors />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const Sizes = () => (
  <>
    <Connector />
    <Connector size="M" />
    <Connector size="L" />
  </>
);

/**
 * Variant names shown in the plug section, in display order. They must stay unique because Plugs
 * uses them as React keys. Second names such as type1, combo1 and combo2 are absent, as Aliases
 * shows them next to j1772, ccs1 and ccs2, which draw on this list's names.
 */
const plugs = [
  'avcon',
  'catarc',
  'cee16',
  'cee32',
  'chademo',
  'ccs1',
  'ccs2',
  'gb-t-ac',
  'inductive',
  'nema-5-20',
  'schuko',
  'nacs',
  'j1772',
  'type2',
  'type3',
  'type-e-french',
  'type-g-british',
  'type-j-swiss',
];

/**
 * Returns an array instead of a fragment, which is why the elements need keys. The 18 names give
 * 18 icons per call, 54 over the three showcases. When the page passes no size, undefined goes on
 * to Connector, so the size is decided there and not here.
 */
const Plugs = ({ size }: { size?: 'S' | 'M' | 'L' }) =>
  plugs.map((variant) => <Connector key={variant} variant={variant} size={size} />);

/**
 * Each row pairs two variant names that stand for the same plug, so a pair that draws two
 * different icons shows that an alias has come apart.
 */
const Aliases = () => (
  <>
    <View style={{ flexDirection: 'row' }}>
      <Connector variant="type1" />
      <Connector variant="j1772" />
    </View>
    <View style={{ flexDirection: 'row' }}>
      <Connector variant="combo1" />
      <Connector variant="ccs1" />
    </View>
    <View style={{ flexDirection: 'row' }}>
      <Connector variant="combo2" />
      <Connector variant="ccs2" />
    </View>
  </>
);

const Symbols = () => (
  <>
    <Connector variant="ac" />
    <Connector variant="dc" />
    <Connector variant="cable" />
    <Connector variant="unoccupied" />
  </>
);

/**
 * Reads the colors from the theme with a hook, so it has to be rendered as a component, as the
 * page does, and not called as a plain function.
 */
const Colors = () => {
  const { theme } = useTheme();
  return (
    <>
      <Connector iconColor={theme.colorTextMuted} />
      <Connector size="M" iconColor={theme.colorTextMuted} />
      <Connector size="L" iconColor={theme.colorTextMuted} />
      <Connector variant="type1" iconColor={theme.colorPrimary} />
      <Connector variant="type1" size="M" iconColor={theme.colorPrimary} />
      <Connector variant="type1" size="L" iconColor={theme.colorPrimary} />
    </>
  );
};

/**
 * The variant row takes its options from the shared variantOptions, which the ConnectorBox page
 * uses as well, so an edit there shows in both tables.
 */
const properties = [
  {
    name: 'size',
    options: "'S' | 'M' | 'L'",
    default: "'S'",
    description: "Sets the connector's size.",
  },
  {
    name: 'variant',
    options: variantOptions,
    default: 'schuko',
    description: "Sets the connector's icon.",
  },
  {
    name: 'iconColor',
    options: 'string',
    default: 'colorTextNormal',
    description: "Sets the connector's color.",
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: "Custom styles on the connector's grid.",
  },
];
