/*
 * Documents the table list with one live sample, a snippet and a property table. Sample and
 * snippet share the same rows, but the sample first passes them through a map that adds styles to
 * the total row.
 */
import { TableList } from '@/design_system/components';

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
    <CodeSnippet>{codeOf(SessionTable)}</CodeSnippet>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * The page finds the last row by its exact header 'TOTAL', so renaming it here alone would drop
 * its styles without an error. The map spreads that row into a new object holding header, text,
 * style, headerStyle and textStyle, and leaves this array unchanged for SessionTable.
 */
const rows = [
  { header: 'Session starts', text: 'Today, 14:56' },
  { header: 'Charging duration', text: '58"28’' },
  { header: 'Energy', text: '6.63 kWh' },
  { header: 'Charging fee', text: 'FREE' },
  { header: 'Excess parking duration', text: '11”12’' },
  { header: 'TOTAL', text: 'FREE' },
];

const SessionTable = () => <TableList rows={rows} />;

const stylesOfTotal = {
  style: { backgroundColor: 'blue' },
  headerStyle: { paddingBottom: 20 },
  textStyle: { paddingBottom: 20, color: 'red' },
};

const properties = [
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
];
