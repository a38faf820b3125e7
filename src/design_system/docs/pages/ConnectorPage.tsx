import { StyleSheet } from 'react-native';

import { Connector } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { plugVariants, variantOptions } from './connectorVariants';

const SIZES = ['S', 'M', 'L'] as const;
const SYMBOLS = ['ac', 'dc', 'cable', 'unoccupied'];
const ALIASES = [
  ['type1', 'j1772'],
  ['combo1', 'ccs1'],
  ['combo2', 'ccs2'],
];

export const ConnectorPage = () => {
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Connector</PageTitle>
      <SectionDescription>
        Draws a custom vector icon and supports sizes, variants and styling.
      </SectionDescription>
      <Example
        title="Sizes"
        description="Sizes available are 'S', 'M' and 'L'. 'S' is the default."
        code={sizesSample}
        style={styles.row}
      >
        <Connector />
        <Connector size="M" />
        <Connector size="L" />
      </Example>
      <SectionHeading>Plug Variants</SectionHeading>
      <SectionDescription spacingBelow="s">
        {"The component has several variants. The default is 'schuko'."}
      </SectionDescription>
      {SIZES.map((size) => (
        <Showcase key={size} style={styles.row}>
          {plugVariants.map((variant) => (
            <Connector key={variant} variant={variant} size={size} />
          ))}
        </Showcase>
      ))}
      <CodeSnippet>{toCode(plugVariants)}</CodeSnippet>
      <SectionHeading>Connector aliases</SectionHeading>
      <SectionDescription spacingBelow="s">
        Some plug types answer to more than one variant name.
      </SectionDescription>
      {ALIASES.map((pair) => (
        <Showcase key={pair[0]} style={styles.row}>
          {pair.map((variant) => (
            <Connector key={variant} variant={variant} />
          ))}
        </Showcase>
      ))}
      <CodeSnippet>{toCode(ALIASES.flat())}</CodeSnippet>
      <Example title="Custom Icon Variants" code={toCode(SYMBOLS)} style={styles.row}>
        {SYMBOLS.map((variant) => (
          <Connector key={variant} variant={variant} />
        ))}
      </Example>
      <Example title="Connector color" code={colorSample} style={styles.row}>
        {SIZES.map((size) => (
          <Connector key={size} size={size} iconColor={theme.colorTextMuted} />
        ))}
        {SIZES.map((size) => (
          <Connector key={size} variant="type1" size={size} iconColor={theme.colorPrimary} />
        ))}
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable
        propsCells={[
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
        ]}
      />
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
});

const toCode = (variants: string[]) => `
import { Connector } from '@/design_system/components';

const Example = () => (
  <>
${variants.map((variant) => `    <Connector variant="${variant}" />`).join('\n')}
  </>
);
`;

const sizesSample = `
import { Connector } from '@/design_system/components';

const Example = () => (
  <>
    <Connector />
    <Connector size="M" />
    <Connector size="L" />
  </>
);
`;

const colorSample = `
import { Connector } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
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
`;
