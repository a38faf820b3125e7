/*
 * Documents the select box, a row with a title and a drawing that can be marked, described, shown
 * as faulty or deleted. Each sample is a small component that is rendered and also handed to
 * codeOf. The first sample keeps a choice in state, while the others are static and show one
 * feature each. The property table mixes the box's own rows with the icon rows that other pages
 * share.
 */
import { useState } from 'react';

import { SelectBox } from '@/design_system/components';
import { type2 } from '@/design_system/components/connector/connectorIconsMap';
import { PlugDrawing } from '@/design_system/docs/drawings';
import { creditCardLight } from '@/design_system/icons';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from '../properties';

/**
 * The samples with several boxes ask for the small gap; those with a single box have nothing to
 * space and leave it out.
 */
export const SelectBoxPage = () => (
  <PageContainer>
    <PageTitle>SelectBox</PageTitle>
    <SectionDescription>
      Lists options of various kinds, and marks and highlights the one currently chosen.
    </SectionDescription>
    <Example
      title="Minimal setup and binding"
      description="A basic select box needs a title, an icon and a binding of its marked state like that of Checkbox and RadioButton."
      spacingBelow="l"
      code={codeOf(CardChoice)}
      gap="XS"
    >
      <CardChoice />
    </Example>
    <Example title="Description Text" code={codeOf(Description)}>
      <Description />
    </Example>
    <Example title="Error State" code={codeOf(Invalid)}>
      <Invalid />
    </Example>
    <Example
      title="Delete Button"
      description='When an "onDeletePress" handler is given, the box renders its own ButtonIcon that emits delete actions.'
      spacingBelow="l"
      code={codeOf(Deletable)}
    >
      <Deletable />
    </Example>
    <Example
      title="Custom SVG Object & External SVG"
      description="Custom vector drawings can be used instead of the icons of the design system."
      spacingBelow="l"
      code={codeOf(Drawings)}
      gap="XS"
    >
      <Drawings />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * The boxes work like a radio group: each compares itself with one shared state. Pressing the
 * second sets 'master', which marks it and unmarks the first in the same render.
 */
const CardChoice = () => {
  // Starts with a card, unlike a choice that begins empty, so exactly one box is marked at any
  // time.
  const [card, setCard] = useState<'visa' | 'master'>('visa');
  return (
    <>
      <SelectBox
        title="Visa **3224"
        icon={creditCardLight}
        checked={card === 'visa'}
        onPress={() => setCard('visa')}
      />
      <SelectBox
        title="Master **3224"
        icon={creditCardLight}
        checked={card === 'master'}
        onPress={() => setCard('master')}
      />
    </>
  );
};

/**
 * Neither checked nor onPress is given, so this box shows the text without taking part in a
 * choice.
 */
const Description = () => (
  <SelectBox
    title="Visa **3224"
    description="This is a credit card description"
    icon={creditCardLight}
  />
);

/**
 * Here error is a plain flag with no message, unlike the errorMessage of the radio button.
 */
const Invalid = () => <SelectBox title="Visa **3224" error icon={creditCardLight} />;

/**
 * Giving the handler is what brings up the delete button. This one just logs, so the box stays on
 * the page; removing it from a list is the caller's task.
 */
const Deletable = () => (
  <SelectBox
    title="Visa **3224"
    icon={creditCardLight}
    onDeletePress={() => console.log('Delete SelectBox')}
  />
);

/**
 * Neither box has an icon prop: the drawing comes from an icon object in the first and from a
 * React element in the second.
 */
const Drawings = () => (
  <>
    <SelectBox title="Custom SVG" customSVG={type2} />
    <SelectBox title="External SVG" externalSVG={<PlugDrawing />} />
  </>
);

/**
 * The shared icon rows are spread in after the title and description, so a row added to
 * iconProperties also shows up here, in that place. The last row has no options, because it stands
 * for a whole group of properties.
 */
const properties = [
  { name: 'title', options: 'string', description: 'Sets the title text.' },
  { name: 'description', options: 'string', description: 'Sets the description text.' },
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
      'Called after the delete button has been pressed. Without it, there is no such button.',
  },
  {
    name: 'All properties of View',
    description: "The box's wrapper element accepts every property of View.",
  },
];
