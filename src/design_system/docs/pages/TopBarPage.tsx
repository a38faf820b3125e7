/*
 * Documents the top bar in its two forms, with slots and with a title, then shows how to combine
 * it with safe areas and a shadow. Slots is used twice: as the first live example and as the
 * header inside TopBarDemo. This page shows TopBarDemo only as code and links to a page of that
 * name for the full-screen view.
 */
import { ButtonIcon, Input, TopBar } from '@/design_system/components';
import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '@/design_system/docs/kit';
import { barsSolid, filterSolid, rtlArrowLeftIcon } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safe-area';

export const TopBarPage = () => (
  <PageContainer>
    <PageTitle>TopBar</PageTitle>
    <SectionDescription>
      A layout component that serves as a header, with variations for different kinds of screens.
    </SectionDescription>
    <Example
      title="Variations with slots"
      description='The bar has three slots for outside elements: left, main and right. The main one sits in the middle and grows as wide as it can. Switch on "filled" where the main slot is used.'
      code={codeOf(Slots)}
    >
      <Slots />
    </Example>
    <Example
      title="Variations with title"
      description='A title gives a simpler bar. It takes precedence over mainElement, and the "filled" styles are not accepted with it.'
      code={codeOf(Titles)}
    >
      <Titles />
    </Example>
    <SectionHeading>SafeArea and Shadow</SectionHeading>
    <SectionDescription spacingBelow="s">
      The bar is meant as the header of the pages that use it, and should cast a shadow. Use the
      safe-area views together with the shadow styles of the design system. A full example can be
      seen <PageLink page="TopBarDemo">here</PageLink>.
    </SectionDescription>
    <CodeSnippet>{codeOf(TopBarDemo)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Sets `filled` together with mainElement, since the coloured background applies only when a main
 * element is given. Changes here also alter the header in TopBarDemo.
 */
const Slots = () => (
  <TopBar
    filled
    leftElement={<ButtonIcon icon={barsSolid} accessibilityLabel="Menu" />}
    mainElement={<Input aria-label="Search" />}
    rightElement={<ButtonIcon icon={filterSolid} accessibilityLabel="Filter" />}
  />
);

/**
 * Shows a title on its own and beside a left icon. Neither bar passes mainElement, which the title
 * would displace, or `filled`, which isn't accepted with a title.
 */
const Titles = () => (
  <>
    <TopBar title="Title only" />
    <TopBar
      title="Title and icon"
      leftElement={<ButtonIcon icon={rtlArrowLeftIcon} accessibilityLabel="Back" />}
    />
  </>
);

/** A screen under a header that casts its shadow. */
export const TopBarDemo = () => {
  const { theme } = useTheme();
  // The colour does more than fill the header: on iOS a view without a background casts the shadow
  // of its contents rather than of its box.
  const ground = { backgroundColor: theme.color1 };
  return (
    <SafeAreaProvider>
      <SafeAreaView edges={['top']} style={[ground, theme.shadows.shadowSecondary]}>
        <Slots />
      </SafeAreaView>
      <PageContainer />
    </SafeAreaProvider>
  );
};

/**
 * Title and mainElement compete for the middle slot and the title wins, so these descriptions have
 * to stay in line with the notes in the examples above.
 */
const properties = [
  {
    name: 'leftElement',
    options: 'ReactNode',
    description: 'The slot left of the title or main element.',
  },
  {
    name: 'mainElement',
    options: 'ReactNode',
    description: 'The slot for the large element in the middle of the bar.',
  },
  {
    name: 'rightElement',
    options: 'ReactNode',
    description: 'The slot right of the title or main element.',
  },
  {
    name: 'title',
    options: 'string',
    description: 'The text shown, with priority, in place of the main element.',
  },
  {
    name: 'filled',
    options: 'boolean',
    default: 'false',
    description: 'Switches to the coloured background, only when a main element is given.',
  },
];
