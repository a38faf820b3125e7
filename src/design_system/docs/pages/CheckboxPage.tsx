/*
 * Documents Checkbox as a controlled element, with a working example, a disabled pair and an
 * invalid one. Only the first example holds state; the others show fixed looks. The table rows
 * come from choiceProperties, which is given the control's name and the signature of its press
 * handler.
 */
import { useState } from 'react';

import { Checkbox } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { choiceProperties } from '../properties';

export const CheckboxPage = () => (
  <PageContainer>
    <PageTitle>Checkbox</PageTitle>
    <SectionDescription>The classic form control for a boolean value.</SectionDescription>
    <Example
      title="Checked state management"
      description="The checkbox is a completely controlled form element that emits press events."
      code={codeOf(Terms)}
    >
      <Terms />
    </Example>
    <Example
      title="Disabled"
      description="The checkbox supports disabled styles and behaviour."
      code={codeOf(Disabled)}
    >
      <Disabled />
    </Example>
    <Example
      title="Error styles"
      description="A text can be given for an invalid checkbox."
      code={codeOf(Invalid)}
    >
      <Invalid />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={choiceProperties('checkbox', '(isActive: boolean) => void')} />
  </PageContainer>
);

const Terms = () => {
  // The setter itself is the press handler, so the boolean that Checkbox passes becomes the new
  // checked value. This relies on the handler getting a boolean and not a press event, which would
  // end up in the state.
  const [isAgreed, setIsAgreed] = useState(false);
  return <Checkbox label="I agree with Terms" checked={isAgreed} onPress={setIsAgreed} />;
};

const Disabled = () => (
  <>
    <Checkbox label="Disabled checked control" checked disabled />
    <Checkbox label="Disabled unchecked control" disabled />
  </>
);

const Invalid = () => (
  <Checkbox label="Invalid checkbox" errorMessage="This checkbox is required" />
);
