/*
 * Documents the radio button with four samples, each rendered and also handed to codeOf. The first
 * is bound to state and can be operated; the others have fixed props and show one look each. The
 * property table is built by a shared helper, to which this page adds the row that is special to
 * the radio button.
 */
import { useState } from 'react';

import { RadioButton } from '@/design_system/components';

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

export const RadioButtonPage = () => (
  <PageContainer>
    <PageTitle>RadioButton</PageTitle>
    <SectionDescription>
      A form control for selecting a single value from a set of like controls.
    </SectionDescription>
    <Example
      title="State management"
      description="The radio button is a completely controlled form element that emits press events."
      code={codeOf(PlatformChoice)}
    >
      <PlatformChoice />
    </Example>
    <Example
      title="Disabled"
      description="The radio button supports disabled styles and behaviour."
      code={codeOf(Disabled)}
    >
      <Disabled />
    </Example>
    <Example
      title="Error styles"
      description="A text can be given for an invalid radio button."
      code={codeOf(Invalid)}
    >
      <Invalid />
    </Example>
    <Example
      title="Green color"
      description="The radio button is green when it is checked."
      code={codeOf(Green)}
    >
      <Green />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * The buttons know nothing of each other. They exclude one another because both compare themselves
 * with the same state: pressing iOS sets 'iOS', so Android's comparison turns false.
 */
const PlatformChoice = () => {
  // Starts undefined, so neither button is checked. After the first press there is no way back to
  // that, as the handlers set one of the two names.
  const [platform, setPlatform] = useState<'Android' | 'iOS'>();
  return (
    <>
      <RadioButton label="iOS" checked={platform === 'iOS'} onPress={() => setPlatform('iOS')} />
      <RadioButton
        label="Android"
        checked={platform === 'Android'}
        onPress={() => setPlatform('Android')}
      />
    </>
  );
};

/**
 * Both states are shown, since a disabled control can be checked or not.
 */
const Disabled = () => (
  <>
    <RadioButton label="Disabled checked control" checked disabled />
    <RadioButton label="Disabled unchecked control" disabled />
  </>
);

/**
 * The message is given to one button of the pair, so the error look stands next to the normal one.
 */
const Invalid = () => (
  <>
    <RadioButton label="iOS" errorMessage="Please select a value." />
    <RadioButton label="Android" />
  </>
);

/**
 * The checked and the unchecked button both get the flag, to show that it matters for the checked
 * look.
 */
const Green = () => (
  <>
    <RadioButton label="iOS" isGreenColor checked />
    <RadioButton label="Android" isGreenColor />
  </>
);

/**
 * Runs as the module loads. The helper receives the control's name, the type of its press handler
 * and the extra rows.
 */
const properties = choiceProperties('radio button', '() => void', [
  {
    name: 'isGreenColor',
    options: 'boolean',
    default: 'false',
    description: 'When set, the radio button is green when it is checked.',
  },
]);
