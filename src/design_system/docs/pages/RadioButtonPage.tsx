import { useState } from 'react';

import { RadioButton } from '@/design_system/components';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { choiceProperties } from './choiceProperties';

const PLATFORMS = ['iOS', 'Android'] as const;

export const RadioButtonPage = () => {
  const [platform, setPlatform] = useState<(typeof PLATFORMS)[number]>();
  return (
    <PageContainer>
      <PageTitle>RadioButton</PageTitle>
      <SectionDescription>
        A form control for selecting a single value from a set of like controls.
      </SectionDescription>
      <Example
        title="State management"
        description="The radio button is a completely controlled form element that emits press events."
        code={stateSample}
      >
        {PLATFORMS.map((name) => (
          <RadioButton
            key={name}
            label={name}
            checked={platform === name}
            onPress={() => setPlatform(name)}
          />
        ))}
      </Example>
      <Example
        title="Disabled"
        description="The radio button supports disabled styles and behaviour."
        code={disabledSample}
      >
        <RadioButton label="Disabled checked control" checked disabled />
        <RadioButton label="Disabled unchecked control" disabled />
      </Example>
      <Example
        title="Error styles"
        description="A text can be given for an invalid radio button."
        code={errorSample}
      >
        <RadioButton label="iOS" errorMessage="Please select a value." />
        <RadioButton label="Android" />
      </Example>
      <Example
        title="Green color"
        description="The radio button is green when it is checked."
        code={greenSample}
      >
        <RadioButton label="iOS" isGreenColor checked />
        <RadioButton label="Android" isGreenColor />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable
        propsCells={choiceProperties('radio button', '() => void', [
          {
            name: 'isGreenColor',
            options: 'boolean',
            default: 'false',
            description: 'When set, the radio button is green when it is checked.',
          },
        ])}
      />
    </PageContainer>
  );
};

const stateSample = `
import { useState } from 'react';
import { RadioButton } from '@/design_system/components';

const PlatformChoice = () => {
  const [platform, setPlatform] = useState<'Android' | 'iOS'>();
  return (
    <>
      <RadioButton
        label="iOS"
        checked={platform === 'iOS'}
        onPress={() => setPlatform('iOS')}
      />
      <RadioButton
        label="Android"
        checked={platform === 'Android'}
        onPress={() => setPlatform('Android')}
      />
    </>
  );
};
`;

const disabledSample = `
import { RadioButton } from '@/design_system/components';

const Example = () => (
  <>
    <RadioButton label="Disabled checked control" checked disabled />
    <RadioButton label="Disabled unchecked control" disabled />
  </>
);
`;

const errorSample = `
import { RadioButton } from '@/design_system/components';

const Example = () => (
  <>
    <RadioButton label="iOS" errorMessage="Please select a value." />
    <RadioButton label="Android" />
  </>
);
`;

const greenSample = `
import { RadioButton } from '@/design_system/components';

const Example = () => (
  <>
    <RadioButton label="iOS" isGreenColor checked />
    <RadioButton label="Android" isGreenColor />
  </>
);
`;
