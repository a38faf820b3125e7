import { ChargeSessionChart } from '@/design_system/components';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { formattedTimeProperty, pointsOptions } from './chartProperties';
import { formattedTime, homeHistory, publicHistory, schedule } from './chartSamples';

export const ChargeSessionChartPage = () => (
  <PageContainer>
    <PageTitle>ChargeSessionChart</PageTitle>
    <SectionDescription>A chart for different charging scenarios.</SectionDescription>
    <Example
      title="Public Charging Chart"
      description="Shows power history values over the periods of their time stamps. The values must be in kW."
      code={publicSample}
    >
      <ChargeSessionChart
        metrics="kW"
        type="public"
        formattedTime={formattedTime}
        powerHistory={publicHistory.points}
      />
    </Example>
    <Example
      title="Home Charging Chart"
      description="The power history is drawn on top of the areas of a smart-charging schedule. The values of both must be in kW."
      code={homeSample}
    >
      <ChargeSessionChart
        metrics="kW"
        type="home"
        formattedTime={formattedTime}
        smartChargingSchedule={schedule.points}
        powerHistory={homeHistory.points}
      />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const properties = [
  {
    name: 'powerHistory',
    options: pointsOptions,
    description: 'Every measured power with its time stamp that the chart draws, in kW.',
  },
  {
    name: 'smartChargingSchedule',
    options: pointsOptions,
    default: '[]',
    description:
      'The items that form the area of the smart-charging schedule below the lines, in kW.',
  },
  {
    name: 'type',
    options: "'home' | 'public'",
    default: "'public'",
    description: 'The kind of charging chart.',
  },
  formattedTimeProperty,
  {
    name: 'metrics',
    options: 'string',
    default: "'-'",
    description: 'The unit text after the values (kW or W).',
  },
  {
    name: 'All properties of View',
    description: "The chart's wrapper supports all properties of View.",
  },
];

const publicSample = `
import { ChargeSessionChart } from '@/design_system/components';

${publicHistory.code}

const Example = () => (
  <ChargeSessionChart
    metrics="kW"
    type="public"
    formattedTime={{
      startTime: '8:20 AM',
      midTime: '10:20 AM',
      endTime: '1:20 PM',
    }}
    powerHistory={powerHistory}
  />
);
`;

const homeSample = `
import { ChargeSessionChart } from '@/design_system/components';

${schedule.code}

${homeHistory.code}

const Example = () => (
  <ChargeSessionChart
    metrics="kW"
    type="home"
    formattedTime={{
      startTime: '8:20 AM',
      midTime: '10:20 AM',
      endTime: '1:20 PM',
    }}
    smartChargingSchedule={smartChargingSchedule}
    powerHistory={powerHistory}
  />
);
`;
