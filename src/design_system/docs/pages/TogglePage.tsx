/*
 * Documents the toggle with four examples and a property table. Each example component is both
 * rendered and passed to codeOf, so sample and code share one source. Only LocationToggle holds
 * state; the others show fixed appearances. The table comes from choiceProperties, which inserts
 * the word 'toggle' into shared descriptions, as in "The label text of the toggle."
 */
import { useState } from 'react';

import { Toggle } from '@/design_system/components';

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

export const TogglePage = () => (
  <PageContainer>
    <PageTitle>Toggle</PageTitle>
    <SectionDescription>A form control for switching between two states.</SectionDescription>
    <Example
      title="Checked state management"
      description="The toggle is a completely controlled form element that emits press events."
      code={codeOf(LocationToggle)}
    >
      <LocationToggle />
    </Example>
    <Example
      title="Sizes"
      description="The sizes are 'M' and 'L'; 'L' is the default."
      code={codeOf(Sizes)}
    >
      <Sizes />
    </Example>
    <Example
      title="Disabled"
      description="The toggle supports disabled styles and behaviour."
      code={codeOf(Disabled)}
    >
      <Disabled />
    </Example>
    <Example
      title="Error styles"
      description="A text can be given for an invalid toggle."
      code={codeOf(Invalid)}
    >
      <Invalid />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={choiceProperties('toggle', '(isActive: boolean) => void')} />
  </PageContainer>
);

/**
 * The toggle doesn't keep its own state, so the value must make a round trip: a press hands the
 * new boolean to setIsEnabled, and the next render passes it back as `checked`. Without that state
 * the toggle would stay off.
 */
const LocationToggle = () => {
  const [isEnabled, setIsEnabled] = useState(false);
  return <Toggle label="Enable Location" checked={isEnabled} onPress={setIsEnabled} />;
};

/**
 * No onPress is given, so pressing changes nothing: each size appears once off and once on. A bare
 * `checked` means true.
 */
const Sizes = () => (
  <>
    <Toggle label="Enable Location" size="M" />
    <Toggle label="Enable Location" size="M" checked />
    <Toggle label="Enable Location" size="L" />
    <Toggle label="Enable Location" size="L" checked />
  </>
);

const Disabled = () => (
  <>
    <Toggle label="Enable Location" size="M" disabled />
    <Toggle label="Enable Location" size="M" checked disabled />
    <Toggle label="Enable Location" size="L" disabled />
    <Toggle label="Enable Location" size="L" checked disabled />
  </>
);

const Invalid = () => (
  <Toggle label="Enable Location" size="M" errorMessage="This field is required" />
);
