/*
 * Documents the text component with a sample of every listed type, a sample of styling options and
 * a property table. Types and Customization are each rendered and passed to codeOf, so a change to
 * either reaches both the sample and its code. Only Customization reads the theme, for the gap
 * between its lines.
 */
import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const TypographyPage = () => (
  <PageContainer>
    <PageTitle>Typography</PageTitle>
    <SectionDescription>
      The basic text component, with several variations and styling options.
    </SectionDescription>
    <Example
      title="Types"
      description="Every text type of the design system is available through Typography."
      code={codeOf(Types)}
      gap="S"
    >
      <Types />
    </Example>
    <Example
      title="Customization"
      description="Predefined options make the text bold or underlined; style objects cover all other cases."
      code={codeOf(Customization)}
    >
      <Customization />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Holds one line for each of the eight names listed under 'type' in the property table, in the
 * same order; a new type needs an entry in both places.
 */
const Types = () => (
  <>
    <Typography type="h1">H1 Typography</Typography>
    <Typography type="h2">H2 Typography</Typography>
    <Typography type="bodyBig">Body Big Typography</Typography>
    <Typography type="bodySmall">Body Small Typography</Typography>
    <Typography type="tiny">Tiny Typography</Typography>
    <Typography type="miniature">Miniature Typography</Typography>
    <Typography type="controlLarge">Control Large Typography</Typography>
    <Typography type="controlSmall">Control Small Typography</Typography>
  </>
);

/**
 * None of these texts sets a type, so all use the default, 'bodyBig'. The last one has no bottom
 * margin because nothing follows it.
 */
const Customization = () => {
  const { theme } = useTheme();
  const spaced = { marginBottom: theme.spacingS };
  return (
    <>
      <Typography bold style={spaced}>
        Typography bold
      </Typography>
      <Typography underline style={spaced}>
        Typograpgy underlined
      </Typography>
      <Typography style={{ textAlign: 'center' }}>Typography with custom styles</Typography>
    </>
  );
};

/**
 * The default of 'type' has inner quotes because the table shows it as a string literal, unlike
 * false and undefined.
 */
const properties = [
  {
    name: 'type',
    options:
      "'h1' | 'h2' | 'bodyBig' | 'bodySmall' | 'tiny' | 'miniature' | 'controlLarge' | 'controlSmall'",
    default: "'bodyBig'",
    description: 'Chooses the text type.',
  },
  { name: 'bold', options: 'boolean', default: 'false', description: 'Makes the text bold.' },
  { name: 'underline', options: 'boolean', default: 'false', description: 'Underlines the text.' },
  {
    name: 'style',
    options: 'TextStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the text.',
  },
];
