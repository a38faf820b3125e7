/*
 * Documents Autocomplete with four examples, each rendered live and also passed to codeOf. The
 * examples get their open flag, chosen value and item list from the useChoice hook and spread them
 * into the component, so the state lives in the example and not in the page. No two fields share a
 * selection.
 */
import { useState } from 'react';

import { Autocomplete } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

/**
 * With "handled", a scroll view lets an option take a tap while the search keyboard is open; by
 * default the first tap would just close the keyboard.
 */
export const AutocompletePage = () => (
  <PageContainer keyboardShouldPersistTaps="handled">
    <PageTitle>Autocomplete</PageTitle>
    <SectionDescription>
      The component for autocompletion. It extends the dropdown of Select by a search that starts as
      soon as the user types.
    </SectionDescription>
    <Example
      title="State management"
      description="The component needs a list of items and provides event handlers that give full control of its value."
      code={codeOf(StateManagement)}
      style={raised}
    >
      <StateManagement />
    </Example>
    <Example
      title="Validity styles"
      description="The error style can be switched on, and an error message given, where the field is to be highlighted as invalid."
      code={codeOf(Invalid)}
      style={raised}
    >
      <Invalid />
    </Example>
    <Example title="Disabled" code={codeOf(Disabled)}>
      <Disabled />
    </Example>
    <Example
      title="Multiple Autocompletes"
      description="To keep the lists from overlapping, set the zIndex and zIndexInverse properties."
      code={codeOf(Multiple)}
      gap="M"
      style={raised}
    >
      <Multiple />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/** An open list draws over the content below it. */
const raised = { zIndex: 1 };

/**
 * Gives eleven items: index 0 becomes Option 1 with the value option1, index 9 becomes Option 10,
 * and the disabled one comes last.
 */
const options = [
  ...Array.from({ length: 10 }, (_, index) => ({
    label: `Option ${index + 1}`,
    value: `option${index + 1}`,
  })),
  { label: 'Disabled Option', value: 'disabled', disabled: true },
];

/**
 * The returned names are the props Autocomplete is given, so the result can be spread as it is.
 * useState reads initialItems on the first render only and ignores a later change. A null value
 * means that nothing is chosen yet.
 */
const useChoice = (initialItems = options) => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState<string | null>(null);
  const [items, setItems] = useState(initialItems);
  return { open, setOpen, value, setValue, items, setItems };
};

const StateManagement = () => {
  // Keeps Option 1 to Option 4, without the disabled one. The slice makes a new array on each
  // render, but only the first becomes state.
  const choice = useChoice(options.slice(0, 4));
  return (
    <Autocomplete
      placeholder="Select Option"
      searchPlaceholder="Type to search..."
      emptyListText="Nothing found..."
      label="Label"
      {...choice}
    />
  );
};

const Invalid = () => {
  const choice = useChoice();
  return <Autocomplete label="Label" error errorMessage="Validation text" {...choice} />;
};

const Disabled = () => {
  const choice = useChoice();
  return <Autocomplete disabled label="Label" {...choice} />;
};

/**
 * Each field has its own hook call, so opening one leaves the other's flag alone. The two orders
 * run opposite ways: zIndex ranks the upper field first (3000 over 2000), zIndexInverse the lower
 * one (2000 over 1000).
 */
const Multiple = () => {
  const upper = useChoice();
  const lower = useChoice();
  return (
    <>
      <Autocomplete label="Label" zIndex={3000} zIndexInverse={1000} {...upper} />
      <Autocomplete label="Label" zIndex={2000} zIndexInverse={2000} {...lower} />
    </>
  );
};

const properties = [
  { name: 'label', options: 'string', description: 'The text of the label.' },
  {
    name: 'error',
    options: 'boolean',
    default: 'false',
    description: 'Whether to show the select in the error style.',
  },
  { name: 'errorMessage', options: 'string', description: 'The text of the error message.' },
  {
    name: 'emptyListText',
    options: 'string',
    default: 'Nothing found',
    description: 'The text shown when no option is found.',
  },
  {
    name: 'containerTestID',
    options: 'string',
    description: "Sets the test id of the component's container.",
  },
  {
    name: "All properties of 'Select'",
    description: "Every property of the dropdown 'Select' can be used.",
  },
];
