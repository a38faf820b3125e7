/*
 * Renders the opening page of the documentation, which is mostly prose and has neither live
 * samples nor a table of props. Its one snippet comes from the plus constant, so here codeOf
 * receives a data object and not a component.
 */
import type { IconDefinition } from '@/design_system/icons';

import {
  codeOf,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const IntroductionPage = () => (
  <PageContainer>
    <PageTitle>Introduction</PageTitle>
    <SectionDescription>
      The design system is a component library on React Native. It supplies all the building blocks
      for consistent screens made by strict guidelines.
    </SectionDescription>
    <SectionHeading>Branding and Themes</SectionHeading>
    <SectionDescription>
      Theme switching is at the core of the design system. Every component accepts styling
      variations that respect its principles, so the library takes on a brand&apos;s character
      easily. The page &quot;Theme&quot; tells how, and what the theme offers.
    </SectionDescription>
    <SectionHeading>Source</SectionHeading>
    <SectionDescription>
      The design system holds components, utility functions and theming tools.
    </SectionDescription>
    <SectionHeading>External code dependencies</SectionHeading>
    <SectionDescription spacingBelow="s">
      Icons need no package: they are drawn paths of the design system on a grid of 24 by 24.
    </SectionDescription>
    <CodeSnippet>{codeOf(plus)}</CodeSnippet>
    <SectionHeading>Assets</SectionHeading>
    <SectionDescription>
      The design system relies on fonts from outside. It holds no font files: the app that uses it
      loads them.
    </SectionDescription>
    <SectionHeading>Usage with other libraries</SectionHeading>
    <SectionDescription>
      Use the design system as a self-sufficient framework. Don&apos;t mix it with other style or
      component libraries, neither from outside nor from in-house.
    </SectionDescription>
  </PageContainer>
);

/**
 * Two strokes on the 24 by 24 grid: the first runs from (12, 5) down 14 to (12, 19), the second
 * from (5, 12) right 14 to (19, 12). They cross at the centre (12, 12) and leave a margin of 5 at
 * both ends. The type annotation makes the compiler check the example against IconDefinition.
 */
const plus: IconDefinition = { line: 'M12 5v14M5 12h14' };
