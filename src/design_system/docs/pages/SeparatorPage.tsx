/*
 * Shows a separator, its source and its one documented property.
 */
import { Separator } from '@/design_system/components';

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

export const SeparatorPage = () => (
  <PageContainer>
    <PageTitle>Separator</PageTitle>
    <SectionDescription>
      A simple building block of layouts that draws a visual boundary between sections.
    </SectionDescription>
    <Showcase>
      <Line />
    </Showcase>
    <CodeSnippet>{codeOf(Line)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * A component of its own, even for a single element, because codeOf is given a component; the
 * showcase renders the same one, so the two agree.
 */
const Line = () => <Separator />;

const properties = [
  {
    name: 'style',
    options: 'ViewStyle | undefined',
    default: 'undefined',
    description: 'Custom styles for the separator.',
  },
];
