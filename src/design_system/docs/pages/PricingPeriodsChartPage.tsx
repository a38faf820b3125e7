/*
 * Shows the pricing chart with a fixed set of sample prices and lists its properties. The chart
 * gets the raw periods for drawing and ready-made strings for its captions, so formatting of money
 * and time stays with the caller.
 */
import { PricingPeriodsChart } from '@/design_system/components';

import { APITable, codeOf, Example, PageContainer, PageTitle, SectionHeading } from '../kit';
import { formattedTimeProperty, pointsOptions } from '../properties';

export const PricingPeriodsChartPage = () => (
  <PageContainer>
    <PageTitle>PricingPeriodsChart</PageTitle>
    <Example
      title="Pricing Periods Chart"
      description="Shows the prices for the periods of their time stamps."
      code={codeOf(Prices)}
    >
      <Prices />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * In time order but unevenly spaced: two gaps of one minute, then 8, 35 and 5. The strings have no
 * zone, so they are read as local time and mean 20:00 wherever the page runs.
 */
const pricingPeriods = [
  { time: new Date('2022-09-12T20:00'), value: 0.78 },
  { time: new Date('2022-09-12T20:01'), value: 0.34 },
  { time: new Date('2022-09-12T20:02'), value: 0.65 },
  { time: new Date('2022-09-12T20:10'), value: 1.34 },
  { time: new Date('2022-09-12T20:45'), value: 1.5 },
  { time: new Date('2022-09-12T20:50'), value: 2.6 },
];

/**
 * maxPrice repeats the highest sample, 2.6 at 20:50, and its caption writes it as $2.60. Nothing
 * derives it, so change all three together.
 */
const Prices = () => (
  <PricingPeriodsChart
    maxPrice={2.6}
    formattedPrice={{ maxPrice: '$2.60', averagePrice: '$0.76' }}
    formattedTime={{ startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' }}
    pricingPeriods={pricingPeriods}
  />
);

/**
 * The options of the periods and the row for the formatted time come from the shared properties.
 */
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
