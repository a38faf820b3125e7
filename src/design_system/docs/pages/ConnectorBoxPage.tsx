import { useState } from 'react';
import { Platform, StyleSheet } from 'react-native';

import { ConnectorBox } from '@/design_system/components';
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
import { variantOptions } from './connectorVariants';

const type1 = { connectorVariant: 'type1', title: 'Type 1' };
const type2 = { connectorVariant: 'type2', title: 'Type 2' };

export const ConnectorBoxPage = () => {
  const { theme } = useTheme();
  const [isChecked, setIsChecked] = useState(true);
  const spaceBelow = { marginBottom: theme.spacingS };
  const spaceAfter = { marginEnd: theme.spacingXS };
  const tightSpaceBelow = { marginBottom: theme.spacingXS };
  return (
    <PageContainer>
      <PageTitle>ConnectorBox</PageTitle>
      <SectionDescription>
        A component with two distinct layouts for different connector-related purposes.
      </SectionDescription>
      <Example title="Small ConnectorBox" code={toCode('S')} style={styles.wide}>
        <ConnectorBox size="S" {...type1} details="40kW DC" active style={spaceBelow} />
        <ConnectorBox size="S" {...type2} details="40kW DC" active={false} />
      </Example>
      <Example title="Large ConnectorBox" code={toCode('L')} style={styles.wide}>
        <ConnectorBox size="L" {...type1} details="40kW DC" active style={spaceBelow} />
        <ConnectorBox size="L" {...type2} details="40kW DC" active={false} />
      </Example>
      <SectionHeading>Large ConnectorBox with Filter</SectionHeading>
      <SectionDescription spacingBelow="s">
        The type filter checkbox is available on large boxes only. Set the hasFilter flag to get a
        checkbox below the icon, manage it with filterChecked and onFilterPress, and enable or
        disable it with the active flag.
      </SectionDescription>
      <SectionDescription spacingBelow="s">
        The details text does not work on a box with a filter.
      </SectionDescription>
      <Showcase style={styles.wide}>
        <ConnectorBox
          size="L"
          {...type1}
          hasFilter
          filterChecked={isChecked}
          onFilterPress={setIsChecked}
          style={spaceBelow}
        />
        <ConnectorBox size="L" {...type1} active={false} hasFilter />
      </Showcase>
      <CodeSnippet>{filterSample}</CodeSnippet>
      <Example
        title="Sharp Border"
        description="A box can have sharp corners instead of its default rounded ones."
        code={sharpSample}
        style={[styles.wide, styles.wrappingRow]}
      >
        {[[spaceAfter, tightSpaceBelow], tightSpaceBelow, spaceAfter, undefined].map(
          (space, index) => (
            <ConnectorBox
              key={index}
              size="L"
              {...type1}
              active={index % 2 === 0}
              sharpBorder
              style={[styles.share, space]}
            />
          ),
        )}
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const styles = StyleSheet.create({
  wide: { width: Platform.OS === 'web' ? 300 : '100%', maxWidth: '100%' },
  wrappingRow: { flexDirection: 'row', flexWrap: 'wrap' },
  share: { flex: 1, minWidth: '40%' },
});

const properties = [
  {
    name: 'connectorVariant',
    options: variantOptions,
    default: 'schuko',
    description: 'Sets the connector icon.',
  },
  { name: 'title', options: 'string', description: 'Sets the title text.' },
  {
    name: 'details',
    options: 'string',
    description: 'Additional text below the title. It works only without a filter.',
  },
  { name: 'size', options: "'S' | 'L'", default: "'S'", description: "Sets the box's size." },
  {
    name: 'active',
    options: 'boolean',
    default: 'true',
    description: 'Shows the availability through the matching styles.',
  },
  {
    name: 'hasFilter',
    options: 'boolean',
    default: 'false',
    description: 'When set, the box has a checkbox.',
  },
  {
    name: 'filterChecked',
    options: 'boolean',
    default: 'false',
    description: 'The value of the filter checkbox.',
  },
  {
    name: 'onFilterPress',
    options: '(isChecked: boolean) => void',
    default: 'true',
    description: 'Called after interaction with the checkbox.',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    description: "Custom styles on the box's wrapper.",
  },
  {
    name: 'All properties of View',
    description: "The box's wrapper supports all properties of View.",
  },
];

const toCode = (size: string) => `
import { ConnectorBox } from '@/design_system/components';

const Example = () => (
  <>
    <ConnectorBox
      size="${size}"
      connectorVariant="type1"
      title="Type 1"
      details="40kW DC"
      active
    />
    <ConnectorBox
      size="${size}"
      connectorVariant="type2"
      title="Type 2"
      details="40kW DC"
      active={false}
    />
  </>
);
`;

const filterSample = `
import { useState } from 'react';
import { ConnectorBox } from '@/design_system/components';

const Example = () => {
  const [isChecked, setIsChecked] = useState(true);
  return (
    <>
      <ConnectorBox
        size="L"
        connectorVariant="type1"
        title="Type 1"
        hasFilter
        filterChecked={isChecked}
        onFilterPress={setIsChecked}
      />
      <ConnectorBox
        size="L"
        connectorVariant="type1"
        title="Type 1"
        active={false}
        hasFilter
      />
    </>
  );
};
`;

const sharpSample = `
import { ConnectorBox } from '@/design_system/components';

const type1 = { size: 'L', connectorVariant: 'type1', title: 'Type 1' };

const Example = () => (
  <>
    <ConnectorBox {...type1} sharpBorder active />
    <ConnectorBox {...type1} sharpBorder active={false} />
    <ConnectorBox {...type1} sharpBorder active />
    <ConnectorBox {...type1} sharpBorder active={false} />
  </>
);
`;
