/*
 * Documents the table component through one example and a property table. Months serves twice,
 * rendered as the live sample and handed to codeOf for the code beside it, so the two change
 * together.
 */
import { Table } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const TablePage = () => (
  <PageContainer>
    <PageTitle>Table</PageTitle>
    <SectionDescription>A classic table.</SectionDescription>
    <Example
      title="Headers and Rows"
      description="The component takes a list of headers and a list of rows and arranges them into the table layout."
      code={codeOf(Months)}
    >
      <Months />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Cells meet their headers by position alone: in the first row 'January' falls under 'Month' and
 * '$52.00' under 'TOTAL'. Keep four texts a row, in header order; they are finished strings, and
 * nothing is calculated.
 */
const Months = () => (
  <Table
    headers={['Month', 'Energy', 'kW Price', 'TOTAL']}
    rows={[
      ['January', '340.45 kW', '$0,15', '$52.00'],
      ['February', '120.45 kW', '$0,16', '$16.04'],
    ]}
  />
);

const properties = [
  { name: 'headers', options: 'string[]', description: "Defines the table's headers." },
  {
    name: 'rows',
    options: 'string[][]',
    description:
      'The data of the rows. The position of each text in its row is that of its header.',
  },
  {
    name: 'All properties of View',
    description: "The table's wrapper supports all properties of View.",
  },
];
