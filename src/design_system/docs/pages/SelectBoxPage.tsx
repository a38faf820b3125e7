import { useState } from 'react';

import { SelectBox } from '@/design_system/components';
import { type2 } from '@/design_system/components/connector/connectorIconsMap';
import { creditCardLight } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { PlugDrawing } from '../drawings/PlugDrawing';
import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  type PropertyRow,
} from '../kit';
import { iconProperties } from './iconProperties';

export const SelectBoxPage = () => {
  const { theme } = useTheme();
  const [card, setCard] = useState<'visa' | 'master'>('visa');
  const spaced = { marginBottom: theme.spacingXS };
  return (
    <PageContainer>
      <PageTitle>SelectBox</PageTitle>
      <SectionDescription>
        Lists options of various kinds, and marks and highlights the one currently chosen.
      </SectionDescription>
      <Example
        title="Minimal setup and binding"
        description="A basic select box needs a title, an icon and a binding of its marked state like that of Checkbox and RadioButton."
        spacingBelow="l"
        code={bindingSample}
      >
        <SelectBox
          title="Visa **3224"
          icon={creditCardLight}
          checked={card === 'visa'}
          onPress={() => setCard('visa')}
          style={spaced}
        />
        <SelectBox
          title="Master **3224"
          icon={creditCardLight}
          checked={card === 'master'}
          onPress={() => setCard('master')}
        />
      </Example>
      <Example
        title="Description Text"
        code={sample('\n    description="This is a credit card description"')}
      >
        <SelectBox
          title="Visa **3224"
          description="This is a credit card description"
          icon={creditCardLight}
        />
      </Example>
      <Example title="Error State" code={sample('\n    error')}>
        <SelectBox title="Visa **3224" error icon={creditCardLight} />
      </Example>
      <Example
        title="Delete Button"
        description='When an "onDeletePress" handler is given, the box renders its own ButtonIcon that emits delete actions.'
        spacingBelow="l"
        code={sample("\n    onDeletePress={() => console.log('Delete SelectBox')}")}
      >
        <SelectBox
          title="Visa **3224"
          icon={creditCardLight}
          onDeletePress={() => console.log('Delete SelectBox')}
        />
      </Example>
      <Example
        title="Custom SVG Object & External SVG"
        description="Custom vector drawings can be used instead of the icons of the design system."
        spacingBelow="l"
        code={drawingSample}
      >
        <SelectBox title="Custom SVG" customSVG={type2} style={spaced} />
        <SelectBox title="External SVG" externalSVG={<PlugDrawing />} />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const bindingSample = `
import { useState } from 'react';
import { SelectBox } from '@/design_system/components';

const Example = () => {
  const [card, setCard] = useState<'visa' | 'master'>('visa');
  const chooseVisa = () => setCard('visa');
  const chooseMaster = () => setCard('master');
  return (
    <>
      <SelectBox
        title="Visa **3224"
        icon={creditCardLight}
        checked={card === 'visa'}
        onPress={chooseVisa}
      />
      <SelectBox
        title="Master **3224"
        icon={creditCardLight}
        checked={card === 'master'}
        onPress={chooseMaster}
      />
    </>
  );
};
`;

const sample = (more: string) => `
import { SelectBox } from '@/design_system/components';

const Example = () => (
  <SelectBox
    title="Visa **3224"
    icon={creditCardLight}${more}
  />
);
`;

const drawingSample = `
import { SelectBox } from '@/design_system/components';
import { PlugDrawing } from './PlugDrawing';

const customSVG = {
  viewBox: '0 0 40 36',
  d: 'M8 1h24...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};

const Example = () => (
  <>
    <SelectBox title="Custom SVG" customSVG={customSVG} />
    <SelectBox title="External SVG" externalSVG={<PlugDrawing />} />
  </>
);
`;

const properties: PropertyRow[] = [
  { name: 'title', options: 'string', description: 'Sets the title text.' },
  { name: 'description', options: 'boolean', description: 'Sets the description text.' },
  ...Object.values(iconProperties),
  { name: 'checked', options: 'boolean', description: 'Tells whether the box is marked.' },
  {
    name: 'error',
    options: 'boolean',
    description: 'Whether to show the box in the error style.',
  },
  {
    name: 'onPress',
    options: '() => void',
    description: 'Called after an interaction with the box.',
  },
  {
    name: 'onDeletePress',
    options: '() => void',
    description:
      'Called after the delete button has been pressed. No press events are emitted for a marked box.',
  },
  {
    name: 'All properties of View',
    description: "The box's wrapper element accepts every property of View.",
  },
];
