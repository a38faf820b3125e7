import { useState, type ComponentProps } from 'react';

import { Slider, SliderSlotValue } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
  type PropertyRow,
} from '../kit';

type SampleProps = Partial<ComponentProps<typeof Slider>> & {
  start?: number | number[];
  convert?: (value: number) => number;
  /** Gives the label's content for the present value. */
  label?: (value: number) => ComponentProps<typeof Slider>['labelContent'];
};

/** A slider that keeps its own value. */
const Sample = ({ start = 10, convert = (value) => value, label, ...rest }: SampleProps) => {
  const [value, setValue] = useState(start);
  return (
    <Slider
      aria-label="Sample"
      minimumValue={1}
      maximumValue={20}
      value={value}
      onValueChange={(next) => setValue(Array.isArray(next) ? next : convert(next))}
      labelContent={label?.(Number(value))}
      {...rest}
    />
  );
};

const energy = (value: number, isVertical = false) => (
  <SliderSlotValue value={value} postfix="kWh" isVertical={isVertical} />
);

export const SliderPage = () => {
  const { theme } = useTheme();
  const spaced = { marginBottom: theme.spacingL };
  return (
    <PageContainer>
      <PageTitle>Slider</PageTitle>
      <SectionDescription>
        A slider for picking values, with one thumb or several.
      </SectionDescription>
      <Example
        title="Minimal setup"
        description="To render correctly the slider needs a value, a handler for value changes (so that it is controlled) and the minimum and maximum values."
        code={sample({})}
      >
        <Sample />
      </Example>
      <Example
        title="Range Slider"
        description="The component turns into a range slider when an array of values is passed."
        code={sample({ start: '[5, 15]', type: 'number[]' })}
      >
        <Sample start={[5, 15]} />
      </Example>
      <Example
        title="Custom step"
        description="The step can be set as needed. Calculations with fractions can return numbers with a large floating-point error, so the caller should keep control of the value's format."
        code={sample({ next: 'Number((next as number).toFixed(2))', more: '\n      step={0.1}' })}
      >
        <Sample step={0.1} convert={(value) => Number(value.toFixed(2))} />
      </Example>
      <Example
        title="Highlighted sector"
        description="A sector of the slider's track can be marked and highlighted."
        code={sample({ more: '\n      highlightPoint={8}' })}
      >
        <Sample highlightPoint={8} />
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
      <Showcase>
        <Sample style={spaced} label={(value) => ({ slot1: energy(value) })} />
        <Sample
          maximumValue={30}
          style={spaced}
          label={(value) => ({ slot1: energy(value), slot2: energy(15) })}
        />
        <Sample
          start={30}
          maximumValue={70}
          highlightPoint={8}
          style={spaced}
          label={(value) => ({
            slot1: energy(value),
            slot2: energy(15, true),
            slot3: energy(7, true),
          })}
        />
      </Showcase>
      <CodeSnippet>{labelSample}</CodeSnippet>
      <Example
        title="Disabled"
        description="The slider can be made disabled."
        code={sample({ more: '\n      disabled' })}
      >
        <Sample disabled />
      </Example>
      <SectionHeading>SliderSlotValue API</SectionHeading>
      <APITable propsCells={slotValueProperties} style={{ marginBottom: theme.spacingM }} />
      <SectionHeading>Slider API</SectionHeading>
      <APITable propsCells={sliderProperties} />
    </PageContainer>
  );
};

interface CodeParts {
  start?: string;
  type?: string;
  next?: string;
  more?: string;
}

const sample = ({
  start = '10',
  type = 'number',
  next = `next as ${type}`,
  more = '',
}: CodeParts) => `
import { useState } from 'react';
import { Slider } from '@/design_system/components';

const Example = () => {
  const [value, setValue] = useState<${type}>(${start});
  return (
    <Slider
      value={value}
      onValueChange={(next) => setValue(${next})}
      minimumValue={1}
      maximumValue={20}${more}
    />
  );
};
`;

const labelSample = `
import { useState } from 'react';
import { Slider, SliderSlotValue } from '@/design_system/components';

const Example = () => {
  const [first, setFirst] = useState(10);
  const [second, setSecond] = useState(10);
  const [third, setThird] = useState(30);
  return (
    <>
      <Slider
        value={first}
        onValueChange={(next) => setFirst(next as number)}
        minimumValue={1}
        maximumValue={20}
        labelContent={{
          slot1: <SliderSlotValue value={first} postfix="kWh" />,
        }}
      />
      <Slider
        value={second}
        onValueChange={(next) => setSecond(next as number)}
        minimumValue={1}
        maximumValue={30}
        labelContent={{
          slot1: <SliderSlotValue value={second} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" />,
        }}
      />
      <Slider
        value={third}
        onValueChange={(next) => setThird(next as number)}
        minimumValue={1}
        maximumValue={70}
        highlightPoint={8}
        labelContent={{
          slot1: <SliderSlotValue value={third} postfix="kWh" />,
          slot2: <SliderSlotValue value={15} postfix="kWh" isVertical />,
          slot3: <SliderSlotValue value={7} postfix="kWh" isVertical />,
        }}
      />
    </>
  );
};
`;

const viewProperties: PropertyRow = {
  name: 'All properties of View',
  description: 'The wrapper element accepts every property of View.',
};

const slotValueProperties: PropertyRow[] = [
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

const sliderProperties: PropertyRow[] = [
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
    options: 'number',
    default: 'false',
    description: 'Makes the slider disabled.',
  },
  viewProperties,
];
