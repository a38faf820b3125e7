import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

const samples = [
  { type: 'h1', text: 'H1 Typography' },
  { type: 'h2', text: 'H2 Typography' },
  { type: 'bodyBig', text: 'Body Big Typography' },
  { type: 'bodySmall', text: 'Body Small Typography' },
  { type: 'tiny', text: 'Tiny Typography' },
  { type: 'miniature', text: 'Miniature Typography' },
  { type: 'controlLarge', text: 'Control Large Typography' },
  { type: 'controlSmall', text: 'Control Small Typography' },
] as const;

export const TypographyPage = () => {
  const { theme } = useTheme();
  const spaced = { marginBottom: theme.spacingS };
  return (
    <PageContainer>
      <PageTitle>Typography</PageTitle>
      <SectionDescription>
        The basic text component, with several variations and styling options.
      </SectionDescription>
      <Example
        title="Types"
        description="Every text type of the design system is available through Typography."
        code={typesCode}
      >
        {samples.map(({ type, text }) => (
          <Typography key={type} type={type} style={spaced}>
            {text}
          </Typography>
        ))}
      </Example>
      <Example
        title="Customization"
        description="Predefined options make the text bold or underlined; style objects cover all other cases."
        code={customizationCode}
      >
        <Typography bold style={spaced}>
          Typography bold
        </Typography>
        <Typography underline style={spaced}>
          Typograpgy underlined
        </Typography>
        <Typography style={{ textAlign: 'center' }}>Typography with custom styles</Typography>
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const typesCode = `
import { Typography } from '@/design_system/components';

const Example = () => (
  <>
${samples.map(({ type, text }) => `    <Typography type="${type}">${text}</Typography>`).join('\n')}
  </>
);
`;

const customizationCode = `
import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
  const { theme } = useTheme();
  const spaced = { marginBottom: theme.spacingS };
  return (
    <>
      <Typography type="bodyBig" bold style={spaced}>
        Typography bold
      </Typography>
      <Typography type="bodySmall" underline style={spaced}>
        Typography underlined
      </Typography>
      <Typography style={{ textAlign: 'center' }}>
        Typography with custom styles
      </Typography>
    </>
  );
};
`;

const properties = [
  {
    name: 'type',
    options: samples.map(({ type }) => `'${type}'`).join(' | '),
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
