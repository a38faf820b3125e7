import { TableList } from '@/design_system/components';

import {
  APITable,
  CodeSnippet,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';

const rows = [
  { header: 'Session starts', text: 'Today, 14:56' },
  { header: 'Charging duration', text: '58"28’' },
  { header: 'Energy', text: '6.63 kWh' },
  { header: 'Charging fee', text: 'FREE' },
  { header: 'Excess parking duration', text: '11”12’' },
  { header: 'TOTAL', text: 'FREE' },
];
const stylesOfTotal = {
  style: { backgroundColor: 'blue' },
  headerStyle: { paddingBottom: 20 },
  textStyle: { paddingBottom: 20, color: 'red' },
};

export const TableListPage = () => (
  <PageContainer>
    <PageTitle>TableList</PageTitle>
    <SectionDescription>
      A list of rows with headers and texts that resembles a horizontal table.
    </SectionDescription>
    <Showcase>
      <TableList
        rows={rows.map((row) => (row.header === 'TOTAL' ? { ...row, ...stylesOfTotal } : row))}
      />
    </Showcase>
    <CodeSnippet>{sample}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable
      propsCells={[
        {
          name: 'rows',
          options: `{
  header: string | ReactElement
  text?: string
  style?: ViewStyle
  textStyle?: TextStyle
  headerStyle?: TextStyle
}[]`,
          description: 'The pairs of header and text, one a row.',
        },
        {
          name: 'All properties of View',
          description: "The list's wrapper supports all properties of View.",
        },
      ]}
    />
  </PageContainer>
);

const sample = `
import { TableList } from '@/design_system/components';

const rows = [
${rows.map(({ header, text }) => `  { header: '${header}', text: '${text}' },`).join('\n')}
];

const Example = () => <TableList rows={rows} />;
`;
