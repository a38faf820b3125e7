/*
 * Renders the documentation page for Input, with a sample for each main use and a table of props.
 * StateManagement keeps the text in React state, and Disabled passes a fixed value. The other
 * samples pass no value, so the native field itself holds what is typed. The rule on
 * auto-capitalisation is explained in text alone, as the samples don't use the email keyboard.
 */
import { useState } from 'react';

import { Input } from '@/design_system/components';
import { magnifyingGlass } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const InputPage = () => (
  <PageContainer>
    <PageTitle>Input</PageTitle>
    <SectionDescription>The component that lets users enter text.</SectionDescription>
    <Example
      title="State management"
      description="The component is built on the platform's native text field, TextInput."
      code={codeOf(StateManagement)}
    >
      <StateManagement />
    </Example>
    <Example
      title="Icon support"
      description="An icon can be set on the right side of the field."
      code={codeOf(WithIcon)}
    >
      <WithIcon />
    </Example>
    <Example
      title="Hidden content"
      description="The field can hide its content for private values such as passwords."
      code={codeOf(Hidden)}
    >
      <Hidden />
    </Example>
    <Example title="Disabled" code={codeOf(Disabled)}>
      <Disabled />
    </Example>
    <Example
      title="Validity styles"
      description="The field can switch to a success or an error style."
      code={codeOf(Validity)}
    >
      <Validity />
    </Example>
    <Example
      title="Textarea"
      description="To use the field as a text area, set multiline and inputHeight."
      code={codeOf(Textarea)}
    >
      <Textarea />
    </Example>
    <SectionHeading>Overriden defaults</SectionHeading>
    <SectionDescription spacingBelow="s">
      On iOS, the native text field capitalises typed text by default. The component turns
      auto-capitalisation off for the keyboardType &quot;email-address&quot;.
    </SectionDescription>
    <SectionDescription>
      This is only a default: a value given in &quot;autoCapitalize&quot; still overrides it.
    </SectionDescription>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * The controlled form: value comes from state, and onChangeText hands the new text straight to
 * setText. Both props are needed, since a value without the handler would keep the field at its
 * old text.
 */
const StateManagement = () => {
  const [text, setText] = useState('');
  return <Input label="Label" keyboardType="name-phone-pad" value={text} onChangeText={setText} />;
};

const WithIcon = () => <Input label="Label" keyboardType="name-phone-pad" icon={magnifyingGlass} />;

const Hidden = () => <Input label="Label" keyboardType="name-phone-pad" secureTextEntry />;

/**
 * A fixed value without onChangeText is fine here because the user cannot edit a disabled field.
 */
const Disabled = () => <Input label="Label" value="Text" disabled />;

/**
 * The styles are built inside the component because the spacing comes from the theme hook. The
 * margin separates stacked fields, so the last one, with nothing below it, goes without.
 */
const Validity = () => {
  const { theme } = useTheme();
  const spaced = { marginBottom: theme.spacingS };
  return (
    <>
      <Input label="Label" keyboardType="name-phone-pad" success style={spaced} />
      <Input label="Label" keyboardType="name-phone-pad" success secureTextEntry style={spaced} />
      <Input label="Label" keyboardType="name-phone-pad" error errorMessage="Validation text" />
    </>
  );
};

/**
 * The two props belong together: multiline lets the text run over several lines, and inputHeight
 * gives the field the room to show them, here 200.
 */
const Textarea = () => (
  <Input label="Label" keyboardType="name-phone-pad" multiline inputHeight={200} />
);

/**
 * Lists the props that Input adds or that need a word of their own. Those of the native field,
 * such as value, keyboardType or secureTextEntry, are covered by the last row, so a prop used in a
 * sample need not have a row here.
 */
const properties = [
  { name: 'label', options: 'string', description: 'The text of the label.' },
  {
    name: 'disabled',
    options: 'boolean',
    default: 'false',
    description: 'When true, the user cannot interact with the component.',
  },
  {
    name: 'error',
    options: 'boolean',
    default: 'false',
    description: 'Whether to show the field in the error style.',
  },
  { name: 'errorMessage', options: 'string', description: 'The text of the error message.' },
  {
    name: 'success',
    options: 'boolean',
    default: 'false',
    description: 'Whether to show the field in the success style.',
  },
  {
    name: 'icon',
    options: 'IconDefinition',
    description: 'Sets an icon on the right side.',
  },
  { name: 'inputHeight', options: 'number', description: 'Sets the height of the field.' },
  {
    name: 'formControlRef',
    options: 'Ref<TextInput>',
    description: 'Receives a reference to the inner native text field.',
  },
  {
    name: 'containerTestID',
    options: 'string',
    description: "Sets the test id of the component's container.",
  },
  {
    name: 'All properties of TextInput',
    description: 'Every property of the native text field can be used.',
  },
];
