import { useState } from 'react';

import { Checkbox } from '@/design_system/components';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { choiceProperties } from './choiceProperties';

export const CheckboxPage = () => {
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <PageContainer>
      <PageTitle>Checkbox</PageTitle>
      <SectionDescription>The classic form control for a boolean value.</SectionDescription>
      <Example
        title="Checked state management"
        description="The checkbox is a completely controlled form element that emits press events."
        code={stateSample}
      >
        <Checkbox label="I agree with Terms" checked={isAgreed} onPress={setIsAgreed} />
      </Example>
      <Example
        title="Disabled"
        description="The checkbox supports disabled styles and behaviour."
        code={disabledSample}
      >
        <Checkbox label="Disabled checked control" checked disabled />
        <Checkbox label="Disabled unchecked control" disabled />
      </Example>
      <Example
        title="Error styles"
        description="A text can be given for an invalid checkbox."
        code={errorSample}
      >
        <Checkbox label="Invalid checkbox" errorMessage="This checkbox is required" />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={choiceProperties('checkbox', '(isActive: boolean) => void')} />
    </PageContainer>
  );
};

const stateSample = `
import { useState } from 'react';
import { Checkbox } from '@/design_system/components';

const Terms = () => {
  const [isAgreed, setIsAgreed] = useState(false);
  return (
    <Checkbox
      label="I agree with Terms"
      checked={isAgreed}
      onPress={setIsAgreed}
    />
  );
};
`;

const disabledSample = `
import { Checkbox } from '@/design_system/components';

const Example = () => (
  <>
    <Checkbox label="Disabled checked control" checked disabled />
    <Checkbox label="Disabled unchecked control" disabled />
  </>
);
`;

const errorSample = `
import { Checkbox } from '@/design_system/components';

const Example = () => (
  <Checkbox
    label="Invalid checkbox"
    errorMessage="This checkbox is required"
  />
);
`;
