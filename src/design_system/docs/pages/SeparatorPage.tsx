import { Separator } from '@/design_system/components';

import {
  APITable,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

export const SeparatorPage = () => (
  <PageContainer>
    <PageTitle>Separator</PageTitle>
    <SectionDescription>
      A simple building block of layouts that draws a visual boundary between sections.
    </SectionDescription>
    <Showcase>
      <Separator />
    </Showcase>
    <CodeSnippet>{code}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const code = `
import { Separator } from '@/design_system/components';

const Example = () => <Separator />;
`;

const properties = [
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the separator.',
  },
];
