/*
 * Documents the slider, from a single thumb to ranges, fine steps, a highlighted sector and labels
 * with slots. Every sample is controlled: the slider reports a new value, state takes it, and the
 * next render passes it back as the value. A small hook holds that loop for the single-thumb
 * samples, while the range and the fine step keep state of their own because they treat the value
 * differently. The page renders each sample and also hands it to codeOf, and ends with one table
 * for the slot text and one for the slider.
 */
import { useState } from 'react';

import { Slider, SliderSlotValue } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

/**
 * The label samples need two paragraphs of explanation and a wider gap, so they are laid out by
 * hand; the others use Example.
 */
export const SliderPage = () => {
  // Needed just for the space between the two property tables.
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Slider</PageTitle>
      <SectionDescription>
        A slider for picking values, with one thumb or several.
      </SectionDescription>
      <Example
        title="Minimal setup"
        description="To render correctly the slider needs a value, a handler for value changes (so that it is controlled) and the minimum and maximum values."
        code={codeOf(Minimal)}
      >
        <Minimal />
      </Example>
      <Example
        title="Range Slider"
        description="The component turns into a range slider when an array of values is passed."
        code={codeOf(Range)}
      >
        <Range />
      </Example>
      <Example
        title="Custom step"
        description="The step can be set as needed. Calculations with fractions can return numbers with a large floating-point error, so the caller should keep control of the value's format."
        code={codeOf(CustomStep)}
      >
        <CustomStep />
      </Example>
      <Example
        title="Highlighted sector"
        description="A sector of the slider's track can be marked and highlighted."
        code={codeOf(Highlighted)}
      >
        <Highlighted />
      </Example>
      <SectionHeading>Above-thumb Label</SectionHeading>
      <SectionDescription spacingBelow="s">
        The tooltip-like label above the thumb has three supported layouts. &quot;labelContent&quot;
        takes an object of three slots; the slots that are filled decide the label&apos;s structure.
      </SectionDescription>
      <SectionDescription>
        Note: the slots accept any elements, but the &quot;SliderSlotValue&quot; component is
        strongly recommended, because it carries the styles that the design system requires. Its
        properties table follows below.
      </SectionDescription>
      <SectionDescription spacingBelow="s">
        Without label content the label shows the slider&apos;s value.
      </SectionDescription>
      <Showcase gap="L">
        <Labels />
      </Showcase>
      <CodeSnippet>{codeOf(Labels)}</CodeSnippet>
      <Example
        title="Disabled"
        description="The slider can be made disabled."
        code={codeOf(Disabled)}
      >
        <Disabled />
      </Example>
      <SectionHeading>SliderSlotValue API</SectionHeading>
      <APITable propsCells={slotValueProperties} style={{ marginBottom: theme.spacingM }} />
      <SectionHeading>Slider API</SectionHeading>
      <APITable propsCells={sliderProperties} />
    </PageContainer>
  );
};

/** A slider's value and what changes it. */
const useEnergy = (start: number) => {
  // The start value counts on the first render alone; passing another one later does not move the
  // thumb.
  const [value, setValue] = useState(start);
  // The slider's callback may give a number or an array, but this state holds a number.
  // Number(next) leaves 7 as 7 and turns [7] into 7, while [5, 15] would become NaN, so the hook
  // suits sliders with one thumb only. The names returned match the slider's props, which lets
  // callers spread the result.
  return { value, onValueChange: (next: number | number[]) => setValue(Number(next)) };
};

/**
 * The spread supplies both value and onValueChange. Leave out either and the slider is no longer
 * controlled.
 */
const Minimal = () => {
  const energy = useEnergy(10);
  return <Slider aria-label="Energy" minimumValue={1} maximumValue={20} {...energy} />;
};

/**
 * The array with two values is what makes this a range from 5 to 15.
 */
const Range = () => {
  // The state has the same union type as the callback's argument, so the setter can be passed
  // directly, without converting anything.
  const [values, setValues] = useState<number | number[]>([5, 15]);
  return (
    <Slider
      aria-label="Energy"
      minimumValue={1}
      maximumValue={20}
      value={values}
      onValueChange={setValues}
    />
  );
};

/**
 * Keeps its own state because each value is rounded before it is stored. Adding steps of 0.1 gives
 * numbers such as 0.30000000000000004; toFixed(2) turns that into the text "0.30", and the outer
 * Number makes it 0.3 again. The inner Number is there because the callback may also give an
 * array, which has no toFixed.
 */
const CustomStep = () => {
  const [value, setValue] = useState(10);
  return (
    <Slider
      aria-label="Energy"
      minimumValue={1}
      maximumValue={20}
      step={0.1}
      value={value}
      onValueChange={(next) => setValue(Number(Number(next).toFixed(2)))}
    />
  );
};

/**
 * The highlight boundary of 8 lies inside the track from 1 to 20 and below the starting value of
 * 10, so boundary and thumb start at different places.
 */
const Highlighted = () => {
  const energy = useEnergy(10);
  return (
    <Slider aria-label="Energy" minimumValue={1} maximumValue={20} highlightPoint={8} {...energy} />
  );
};

/**
 * Shows the three label layouts, with one, two and three slots filled. In each, slot1 gets the
 * value from state and follows the thumb, while the other slots hold fixed sample numbers.
 */
const Labels = () => {
  // Each slider needs its own call of the hook; with a shared one, moving one thumb would move the
  // others too.
  const first = useEnergy(10);
  const second = useEnergy(10);
  // Starts at 30, which fits because this slider's track runs to 70, not to 20 as in the first.
  const third = useEnergy(30);
  return (
    <>
      <Slider
        aria-label="Energy"
        minimumValue={1}
        maximumValue={20}
        labelContent={{ slot1: <SliderSlotValue value={first.value} postfix="kWh" /> }}
        {...first}
      />
      <Slider
        aria-label="Energy"
        minimumValue={1}
        maximumValue={30}
        labelContent={{
          slot1: <SliderSlotValue value={second.value} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" />,
        }}
        {...second}
      />
      <Slider
        aria-label="Energy"
        minimumValue={1}
        maximumValue={70}
        highlightPoint={8}
        labelContent={{
          slot1: <SliderSlotValue value={third.value} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" isVertical />,
          slot3: <SliderSlotValue value={7} postfix="kWh" isVertical />,
        }}
        {...third}
      />
    </>
  );
};

/**
 * The value and handler are still passed, so the disabled slider shows its thumb at 10 like the
 * minimal one.
 */
const Disabled = () => {
  const energy = useEnergy(10);
  return <Slider aria-label="Energy" minimumValue={1} maximumValue={20} disabled {...energy} />;
};

/**
 * Shared by the two tables below and read while the module loads, so it must stay above them.
 */
const viewProperties = {
  name: 'All properties of View',
  description: 'The wrapper element accepts every property of View.',
};

/**
 * Describes the component recommended for the label slots, not the slider itself.
 */
const slotValueProperties = [
  { name: 'value', options: 'string | number', description: 'The main text, shown in bold.' },
  { name: 'postfix', options: 'string', description: 'A small postfix text.' },
  {
    name: 'isVertical',
    options: 'boolean',
    default: 'false',
    description: 'Sets the orientation of the text container.',
  },
  viewProperties,
];

/**
 * The options and description of labelContent are template literals, so their line breaks are part
 * of the text and any indentation added there would be too. Only slot1 lacks the question mark: a
 * label with custom content needs at least that one.
 */
const sliderProperties = [
  {
    name: 'value',
    options: 'number | number []',
    description:
      "The slider's value, which sets the thumb position. An array of numbers makes a range slider.",
  },
  {
    name: 'onValueChange',
    options: '(newValue: number | number[]) => void',
    description: 'Called with the value after the thumb has been moved.',
  },
  {
    name: 'minimumValue',
    options: 'number',
    description: 'The value at the start of the track.',
  },
  { name: 'maximumValue', options: 'number', description: 'The value at the end of the track.' },
  { name: 'step', options: 'number', default: '1', description: 'The sliding step.' },
  {
    name: 'highlightPoint',
    options: 'number',
    description: 'Sets the boundary of the highlighted zone.',
  },
  {
    name: 'labelContent',
    options: `{
  slot1: ReactNode;
  slot2?: ReactNode;
  slot3?: ReactNode; }`,
    description: `Custom content for the slots of the label above the thumb.
slot1 fills the bottom of the label over its whole width.
slot2 stands above slot1, or at the top left when there are three slots.
slot3 shows only when the other two slots are filled, at the top right.`,
  },
  {
    name: 'disabled',
    options: 'boolean',
    default: 'false',
    description: 'Makes the slider disabled.',
  },
  viewProperties,
];
