import { Typography } from '@/design_system/components';

import { APITable, CodeSnippet, PageContainer, PageTitle, SectionDescription } from '../kit';

export const TypographyPage = () => (
  <PageContainer>
    <PageTitle>Typography</PageTitle>
    <SectionDescription>
      The basic text component, with several variations and styling options.
    </SectionDescription>
    <Typography type="h1">H1 Typography</Typography>
    <CodeSnippet>{`
<Typography type="h1">H1 Typography</Typography>
`}</CodeSnippet>
    <APITable propsCells={[{ name: 'bold', description: 'Makes the text bold.' }]} />
  </PageContainer>
);
