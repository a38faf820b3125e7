/*
 * Renders the documentation page for Flashlight: one showcase with both states side by side, the
 * matching code and the table of props.
 */
import { Flashlight } from '@/design_system/components';

import {
  APITable,
  codeOf,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

export const IconPage = () => (
  <PageContainer>
    <PageTitle>Flashlight</PageTitle>
    <SectionDescription>
      An interactive control for switching a flashlight on. It has an active and an inactive state.
    </SectionDescription>
    <Showcase row gap="XS">
      <Flashlights />
    </Showcase>
    <CodeSnippet>{codeOf(Flashlights)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * isActive is a fixed prop here and no state stands behind it, so pressing a sample does not move
 * it to the other state. The samples pass no visible text, which leaves accessibilityLabel as the
 * name a screen reader can announce.
 */
const Flashlights = () => (
  <>
    <Flashlight accessibilityLabel="Flashlight" />
    <Flashlight accessibilityLabel="Flashlight" isActive />
  </>
);

/**
 * The defaults are display text, such as 'false' in quotes, and set nothing on the component
 * itself.
 */
const properties = [
  {
    name: 'isActive',
    options: 'boolean',
    default: 'false',
    description: 'When set, the control shows its active styles.',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: 'Custom styles for the flashlight.',
  },
  {
    name: 'All properties of Pressable',
    description:
      'The flashlight supports all properties of Pressable except style, which has a type of its own.',
  },
];
