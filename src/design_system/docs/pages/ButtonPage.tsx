/*
 * Documents Button with examples for its types, sizes, icons, disabled state and loading state.
 * Each example is a component that is rendered live and also passed to codeOf, and all of them
 * take their layout from one shared set of props. The disabled example builds on the icon example,
 * so a change to the latter shows in both. The constants below the page are read when it renders,
 * so their place after it does no harm.
 */
import { Button } from '@/design_system/components';
import { chevronLeftLight, chevronRightLight } from '@/design_system/icons';
import { isRTLEnabled } from '@/design_system/theme';

import { APITable, codeOf, Example, PageContainer, PageTitle, SectionDescription } from '../kit';

export const ButtonPage = () => (
  <PageContainer>
    <PageTitle>Button</PageTitle>
    <SectionDescription>
      Buttons let users take actions and make choices with a single tap.
    </SectionDescription>
    <Example
      title="Types"
      description='The types are "primary", "secondary" and "text".'
      code={codeOf(Types)}
      {...stack}
    >
      <Types />
    </Example>
    <Example
      title="Sizes"
      description="The sizes are 'M' and 'L'; 'L' is the default."
      code={codeOf(Sizes)}
      {...stack}
    >
      <Sizes />
    </Example>
    <Example
      title="With icon"
      description="An icon can show on the left or the right side. The example takes a right-to-left layout into account by its choice of icons."
      code={codeOf(WithIcon)}
      {...stack}
    >
      <WithIcon />
    </Example>
    <Example title="Disabled" code={codeOf(Disabled)} {...stack}>
      <Disabled />
    </Example>
    <Example
      title="Loading"
      description="The loading state shows an ongoing process. The button's onPress is not run while it is set."
      spacingBelow="l"
      code={codeOf(Loading)}
      {...stack}
    >
      <Loading />
    </Example>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Spread into each Example of the page. Starting at flex-start keeps the buttons at their natural
 * width, where the default of a column would stretch them across it. The const assertion keeps 'S'
 * and 'flex-start' as literal types; widened to string they would no longer fit a union of allowed
 * values.
 */
const stack = { gap: 'S', style: { alignItems: 'flex-start' } } as const;

const Types = () => (
  <>
    <Button type="primary">Primary Button</Button>
    <Button type="secondary">Secondary Button</Button>
    <Button type="text">Text Button</Button>
  </>
);

/**
 * The primary and secondary buttons labelled L pass no size and rely on the default being L, so a
 * new default would make their labels wrong.
 */
const Sizes = () => (
  <>
    <Button type="primary">Primary L</Button>
    <Button type="primary" size="M">
      Primary M
    </Button>
    <Button type="secondary">Secondary L</Button>
    <Button type="secondary" size="M">
      Secondary M
    </Button>
    <Button type="text" size="L">
      Button Text
    </Button>
    <Button type="text" size="M">
      Button Text
    </Button>
  </>
);

/**
 * The same buttons serve two examples: without the disabled prop it stays undefined and they
 * remain active.
 */
const WithIcon = ({ disabled }: { disabled?: boolean }) => {
  // Picks chevrons by reading direction while the leftIcon and rightIcon props stay as they are.
  // Left to right, back is the left chevron and forward the right one; right to left they swap, so
  // the leftIcon below receives the right chevron.
  const [back, forward] = isRTLEnabled()
    ? [chevronRightLight, chevronLeftLight]
    : [chevronLeftLight, chevronRightLight];
  return (
    <>
      <Button type="primary" leftIcon={back} disabled={disabled}>
        Primary Button
      </Button>
      <Button type="secondary" rightIcon={forward} disabled={disabled}>
        Secondary Button
      </Button>
      <Button type="text" leftIcon={back} disabled={disabled}>
        Text Button
      </Button>
    </>
  );
};

/**
 * Reuses the three icon buttons, so each type is seen disabled together with its icon.
 */
const Disabled = () => <WithIcon disabled />;

/**
 * Pairs a primary button without loadingText with a secondary one that has it, first at the
 * default size and then at M. The last one also sets loaderType, which replaces the theme's loader
 * for that button alone.
 */
const Loading = () => (
  <>
    <Button type="primary" isLoading>
      Primary Button
    </Button>
    <Button type="secondary" isLoading loadingText="Loading text">
      Secondary Button
    </Button>
    <Button type="primary" size="M" isLoading>
      Primary Button
    </Button>
    <Button type="secondary" size="M" isLoading loadingText="Loading text" loaderType="circle">
      Button
    </Button>
  </>
);

const properties = [
  {
    name: 'type',
    options: '"primary" | "secondary" | "text"',
    default: '"primary"',
    description: 'The type of button.',
  },
  { name: 'size', options: '"M" | "L"', default: '"L"', description: "The button's size." },
  {
    name: 'leftIcon',
    options: 'IconDefinition',
    description: 'The icon shown on the left side.',
  },
  {
    name: 'rightIcon',
    options: 'IconDefinition',
    description: 'The icon shown on the right side.',
  },
  {
    name: 'isLoading',
    options: 'boolean',
    description: 'Puts the button into the loading state and switches its press event off.',
  },
  {
    name: 'loadingText',
    options: 'string',
    description: 'The text shown in the loading state.',
  },
  {
    name: 'loaderType',
    options: 'check Loader component types',
    default: 'Theme loader type',
    description:
      "The loader type of the button: the theme's by default, this property overrides it explicitly.",
  },
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the button.',
  },
  { name: 'All properties of Pressable', description: 'They can all be used.' },
];
