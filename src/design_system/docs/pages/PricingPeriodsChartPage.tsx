import { PricingPeriodsChart } from '@/design_system/components';

import { APITable, Example, PageContainer, PageTitle, SectionHeading } from '../kit';
import { formattedTimeProperty, pointsOptions } from './chartProperties';
import { formattedTime, prices } from './chartSamples';

export const PricingPeriodsChartPage = () => (
  <PageContainer>
    <PageTitle>PricingPeriodsChart</PageTitle>
    <Example
      title="Pricing Periods Chart"
      description="Shows the prices for the periods of their time stamps."
      code={sample}
    >
      <PricingPeriodsChart
        maxPrice={2.6}
        formattedPrice={{ maxPrice: '$2.60', averagePrice: '$0.76' }}
        formattedTime={formattedTime}
        pricingPeriods={prices.points}
      />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const properties = [
  {
    name: 'pricingPeriods',
    options: pointsOptions,
    description: 'Every pricing period with its time stamp that the chart draws.',
  },
  {
    name: 'maxPrice',
    options: 'number',
    description: 'The highest price, needed to draw the chart.',
  },
  {
    name: 'formattedPrice',
    options: '{maxPrice: string, averagePrice: string}',
    description: 'The formatted prices of the chart.',
  },
  formattedTimeProperty,
  {
    name: 'All properties of View',
    description: "The pricing chart's wrapper supports all properties of View.",
  },
];

const sample = `
import { PricingPeriodsChart } from '@/design_system/components';

${prices.code}

const Example = () => (
  <PricingPeriodsChart
    maxPrice={2.6}
    formattedPrice={{ maxPrice: '$2.60', averagePrice: '$0.76' }}
    formattedTime={{
      startTime: '8:20 AM',
      midTime: '10:20 AM',
      endTime: '1:20 PM',
    }}
    pricingPeriods={pricingPeriods}
  />
);
`;
