import { useState } from 'react';

import { Toggle } from '@/design_system/components';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { choiceProperties } from './choiceProperties';

const LABEL = 'Enable Location';
const STATES = [
  { size: 'M', checked: false },
  { size: 'M', checked: true },
  { size: 'L', checked: false },
  { size: 'L', checked: true },
] as const;

export const TogglePage = () => {
  const [isEnabled, setIsEnabled] = useState(false);
  return (
    <PageContainer>
      <PageTitle>Toggle</PageTitle>
      <SectionDescription>A form control for switching between two states.</SectionDescription>
      <Example
        title="Checked state management"
        description="The toggle is a completely controlled form element that emits press events."
        code={stateSample}
      >
        <Toggle label={LABEL} checked={isEnabled} onPress={setIsEnabled} />
      </Example>
      <Example
        title="Sizes"
        description="The sizes are 'M' and 'L'; 'L' is the default."
        code={sizesSample('')}
      >
        {STATES.map((state, index) => (
          <Toggle key={index} label={LABEL} {...state} />
        ))}
      </Example>
      <Example
        title="Disabled"
        description="The toggle supports disabled styles and behaviour."
        code={sizesSample(' disabled')}
      >
        {STATES.map((state, index) => (
          <Toggle key={index} label={LABEL} disabled {...state} />
        ))}
      </Example>
      <Example
        title="Error styles"
        description="A text can be given for an invalid toggle."
        code={errorSample}
      >
        <Toggle label={LABEL} size="M" errorMessage="This field is required" />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={choiceProperties('toggle', '(isActive: boolean) => void')} />
    </PageContainer>
  );
};

const stateSample = `
import { useState } from 'react';
import { Toggle } from '@/design_system/components';

const LocationToggle = () => {
  const [isEnabled, setIsEnabled] = useState(false);
  return (
    <Toggle
      label="Enable Location"
      checked={isEnabled}
      onPress={setIsEnabled}
    />
  );
};
`;

const sizesSample = (state: string) => `
import { Toggle } from '@/design_system/components';

const Example = () => (
  <>
    <Toggle label="Enable Location" size="M"${state} />
    <Toggle label="Enable Location" size="M" checked${state} />
    <Toggle label="Enable Location" size="L"${state} />
    <Toggle label="Enable Location" size="L" checked${state} />
  </>
);
`;

const errorSample = `
import { Toggle } from '@/design_system/components';

const Example = () => (
  <Toggle
    label="Enable Location"
    size="M"
    errorMessage="This field is required"
  />
);
`;
