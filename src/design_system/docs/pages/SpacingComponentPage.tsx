/*
 * Documents the spacing component with two live samples, a code snippet and a property table. The
 * page reads the theme for one colour, which it paints behind the samples, since spacing alone
 * draws nothing that could be seen. SpacedText is never rendered here: it only goes to codeOf as
 * the source of the snippet.
 */
import { SpacingComponent, Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';
import { Spacing } from '@/design_system/types';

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

export const SpacingComponentPage = () => {
  const { theme } = useTheme();
  const coloured = { backgroundColor: theme.colorDanger };
  return (
    <PageContainer>
      <PageTitle>SpacingComponent</PageTitle>
      <SectionDescription>
        Adds vertical space between the elements of a screen. It can stand alone, or wrap other
        components and add space above and below them.
      </SectionDescription>
      <SectionHeading>Default size</SectionHeading>
      <Showcase style={coloured}>
        <SpacingComponent />
      </Showcase>
      <SectionHeading>L size</SectionHeading>
      <Showcase style={coloured}>
        <SpacingComponent size={Spacing.L} />
      </Showcase>
      <CodeSnippet>{codeOf(SpacedText)}</CodeSnippet>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const SpacedText = () => (
  <SpacingComponent size={Spacing.M}>
    <Typography>Text with space around it</Typography>
  </SpacingComponent>
);

/**
 * The size options are joined from the Spacing values, so a new size appears in the table by
 * itself; the default 'XS' is plain text and must be edited by hand.
 */
const properties = [
  {
    name: 'size',
    options: Object.values(Spacing).join(','),
    default: 'XS',
    description: "The size of the spacing, one of the theme's predefined spacing sizes.",
  },
  {
    name: 'children',
    options: 'ReactNode',
    description: 'Content that gets the spacing above and below.',
  },
];
