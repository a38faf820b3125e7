import { useState } from 'react';

import { Autocomplete } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  type PropertyRow,
} from '../kit';

const options = [
  ...Array.from({ length: 10 }, (_, index) => ({
    label: `Option ${index + 1}`,
    value: `option${index + 1}`,
  })),
  { label: 'Disabled Option', value: 'disabled', disabled: true },
];

const useChoice = (initialItems = options) => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState<string | null>(null);
  const [items, setItems] = useState(initialItems);
  return { open, setOpen, value, setValue, items, setItems };
};

export const AutocompletePage = () => {
  const { theme } = useTheme();
  const managed = useChoice(options.slice(0, 4));
  const invalid = useChoice();
  const disabled = useChoice();
  const upper = useChoice();
  const lower = useChoice();
  return (
    <PageContainer keyboardShouldPersistTaps="handled">
      <PageTitle>Autocomplete</PageTitle>
      <SectionDescription>
        The component for autocompletion. It extends the dropdown of Select by a search that starts
        as soon as the user types.
      </SectionDescription>
      <Example
        title="State management"
        description="The component needs a list of items and provides event handlers that give full control of its value."
        code={stateSample}
        style={raised}
      >
        <Autocomplete
          placeholder="Select Option"
          searchPlaceholder="Type to search..."
          emptyListText="Nothing found..."
          label="Label"
          {...managed}
        />
      </Example>
      <Example
        title="Validity styles"
        description="The error style can be switched on, and an error message given, where the field is to be highlighted as invalid."
        code={sample(`
      error
      errorMessage="Validation text"`)}
        style={raised}
      >
        <Autocomplete label="Label" error errorMessage="Validation text" {...invalid} />
      </Example>
      <Example title="Disabled" code={sample('\n      disabled')}>
        <Autocomplete disabled label="Label" {...disabled} />
      </Example>
      <Example
        title="Multiple Autocompletes"
        description="To keep the lists from overlapping, set the zIndex and zIndexInverse properties."
        code={multipleSample}
        style={raised}
      >
        <Autocomplete
          label="Label"
          zIndex={3000}
          zIndexInverse={1000}
          style={{ marginBottom: theme.spacingM }}
          {...upper}
        />
        <Autocomplete label="Label" zIndex={2000} zIndexInverse={2000} {...lower} />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

/** An open list draws over the content below it. */
const raised = { zIndex: 1 };

const stateSample = `
import { useState } from 'react';
import { Autocomplete } from '@/design_system/components';

const Example = () => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState(null);
  const [items, setItems] = useState([
    { label: 'Option 1', value: 'option1' },
    { label: 'Option 2', value: 'option2' },
    { label: 'Option 3', value: 'option3' },
    { label: 'Option 4', value: 'option4' },
  ]);
  return (
    <Autocomplete
      placeholder="Select Option"
      searchPlaceholder="Type to search..."
      emptyListText="Nothing found..."
      label="Label"
      open={open}
      setOpen={setOpen}
      value={value}
      setValue={setValue}
      items={items}
      setItems={setItems}
    />
  );
};
`;

const shortList = `[
    { label: 'Option 1', value: 'option1' },
    { label: 'Option 2', value: 'option2' },
    { label: 'Option 3', value: 'option3' },
    ...
    { label: 'Disabled Option', value: 'disabled', disabled: true },
  ]`;

const sample = (more: string) => `
import { useState } from 'react';
import { Autocomplete } from '@/design_system/components';

const Example = () => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState(null);
  const [items, setItems] = useState(${shortList});
  return (
    <Autocomplete
      label="Label"${more}
      open={open}
      setOpen={setOpen}
      value={value}
      setValue={setValue}
      items={items}
      setItems={setItems}
    />
  );
};
`;

const multipleSample = `
import { useState } from 'react';
import { Autocomplete } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
  const { theme } = useTheme();
  const [upperOpen, setUpperOpen] = useState(false);
  const [upperValue, setUpperValue] = useState(null);
  const [upperItems, setUpperItems] = useState(${shortList});
  const [lowerOpen, setLowerOpen] = useState(false);
  const [lowerValue, setLowerValue] = useState(null);
  const [lowerItems, setLowerItems] = useState(${shortList});
  return (
    <>
      <Autocomplete
        label="Label"
        zIndex={3000}
        zIndexInverse={1000}
        style={{ marginBottom: theme.spacingM }}
        open={upperOpen}
        setOpen={setUpperOpen}
        value={upperValue}
        setValue={setUpperValue}
        items={upperItems}
        setItems={setUpperItems}
      />
      <Autocomplete
        label="Label"
        zIndex={2000}
        zIndexInverse={2000}
        open={lowerOpen}
        setOpen={setLowerOpen}
        value={lowerValue}
        setValue={setLowerValue}
        items={lowerItems}
        setItems={setLowerItems}
      />
    </>
  );
};
`;

const properties: PropertyRow[] = [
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
