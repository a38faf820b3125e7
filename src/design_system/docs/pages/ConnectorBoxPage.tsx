/*
 * Renders the documentation page for ConnectorBox: live samples, the code that goes with them and
 * a table of props. The page hands the same component to codeOf and to the JSX beside it, so a
 * sample and its snippet change together. Filter holds state, while the other samples are fixed
 * markup. The samples and their data are consts declared below the page, which works because the
 * page body reads them at render time, after the module has finished loading.
 */
import { useState } from 'react';
import { Platform } from 'react-native';

import { ConnectorBox } from '@/design_system/components';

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

export const ConnectorBoxPage = () => (
  <PageContainer>
    <PageTitle>ConnectorBox</PageTitle>
    <SectionDescription>
      A component with two distinct layouts for different connector-related purposes.
    </SectionDescription>
    <Example title="Small ConnectorBox" code={codeOf(Small)} gap="S" style={wide}>
      <Small />
    </Example>
    <Example title="Large ConnectorBox" code={codeOf(Large)} gap="S" style={wide}>
      <Large />
    </Example>
    <SectionHeading>Large ConnectorBox with Filter</SectionHeading>
    <SectionDescription spacingBelow="s">
      The type filter checkbox is available on large boxes only. Set the hasFilter flag to get a
      checkbox below the icon, manage it with filterChecked and onFilterPress, and enable or disable
      it with the active flag.
    </SectionDescription>
    <SectionDescription spacingBelow="s">
      The details text does not work on a box with a filter.
    </SectionDescription>
    <Showcase gap="S" style={wide}>
      <Filter />
    </Showcase>
    <CodeSnippet>{codeOf(Filter)}</CodeSnippet>
    <Example
      title="Sharp Border"
      description="A box can have sharp corners instead of its default rounded ones."
      code={codeOf(SharpBorder)}
      row
      gap="XS"
      style={wide}
    >
      <SharpBorder />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * On the web a sample is 300 wide; elsewhere it takes the full width of its parent. maxWidth caps
 * the fixed width, so in a parent 250 wide the web sample shrinks to 250. The const assertion
 * keeps '100%' a literal type instead of a plain string.
 */
const wide = { width: Platform.OS === 'web' ? 300 : '100%', maxWidth: '100%' } as const;

const Small = () => (
  <>
    <ConnectorBox size="S" connectorVariant="type1" title="Type 1" details="40kW DC" active />
    <ConnectorBox
      size="S"
      connectorVariant="type2"
      title="Type 2"
      details="40kW DC"
      active={false}
    />
  </>
);

const Large = () => (
  <>
    <ConnectorBox size="L" connectorVariant="type1" title="Type 1" details="40kW DC" active />
    <ConnectorBox
      size="L"
      connectorVariant="type2"
      title="Type 2"
      details="40kW DC"
      active={false}
    />
  </>
);

/**
 * The checkbox value lives in this sample, not in the box: a value passed to setIsChecked comes
 * back as filterChecked on the next render. The second box sets hasFilter without a value or a
 * handler, so it is not tied to this state.
 */
const Filter = () => {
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
      <ConnectorBox size="L" connectorVariant="type1" title="Type 1" active={false} hasFilter />
    </>
  );
};

/**
 * Shared props of the sharp-cornered boxes, which then differ in active alone. In a row that
 * wraps, a minimum of 40% lets two boxes share a line, since three would need 120%, and flex: 1
 * stretches them over the rest. The const assertion keeps size and connectorVariant literal, so
 * they don't widen to string when spread.
 */
const type1 = {
  size: 'L',
  connectorVariant: 'type1',
  title: 'Type 1',
  sharpBorder: true,
  style: { flex: 1, minWidth: '40%' },
} as const;

const SharpBorder = () => (
  <>
    <ConnectorBox {...type1} active />
    <ConnectorBox {...type1} active={false} />
    <ConnectorBox {...type1} active />
    <ConnectorBox {...type1} active={false} />
  </>
);

/**
 * Rows of the API table, written by hand: a changed prop or default must be changed here too. A
 * row may leave out options or default, as the last one does.
 */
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
