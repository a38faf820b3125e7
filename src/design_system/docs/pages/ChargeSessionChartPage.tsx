/*
 * Documents ChargeSessionChart with a public and a home charging session. Short tables of clock
 * times and values are turned into dated points by toPoints as the module loads, and the two
 * example components hand these fixed arrays to the chart. The home example adds a schedule that
 * is drawn as an area behind the power history.
 */
import { ChargeSessionChart } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { formattedTimeProperty, pointsOptions } from '../properties';

export const ChargeSessionChartPage = () => (
  <PageContainer>
    <PageTitle>ChargeSessionChart</PageTitle>
    <SectionDescription>A chart for different charging scenarios.</SectionDescription>
    <Example
      title="Public Charging Chart"
      description="Shows power history values over the periods of their time stamps. The values must be in kW."
      code={codeOf(PublicCharging)}
    >
      <PublicCharging />
    </Example>
    <Example
      title="Home Charging Chart"
      description="The power history is drawn on top of the areas of a smart-charging schedule. The values of both must be in kW."
      code={codeOf(HomeCharging)}
    >
      <HomeCharging />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/** Values by their time on one evening. */
const toPoints = (values: Record<string, number>) =>
  Object.entries(values).map(([time, value]) => ({ time: new Date(`2022-09-12T${time}`), value }));

/**
 * Ready-made label texts shared by both charts; they aren't computed from the points.
 */
const formattedTime = { startTime: '8:20 AM', midTime: '10:20 AM', endTime: '1:20 PM' };

/**
 * toPoints is called during module load, so it has to stay declared above these tables. '20:10': 4
 * becomes a value of 4 at 20:10 local time, as the string names no zone. Keep the times ascending,
 * because points come out in the written order, and unique, because they are object keys.
 */
const publicHistory = toPoints({
  '20:00': 0,
  '20:01': 0,
  '20:02': 0,
  '20:10': 4,
  '20:45': 2,
  '20:50': 8,
  '21:00': 9,
  '21:30': 3,
  '21:39': 5,
  '22:00': 5,
  '22:05': 2,
  '22:19': 5,
  '22:35': 2,
  '23:00': 8,
  '23:27:59': 8,
  '23:30': 0,
});

const PublicCharging = () => (
  <ChargeSessionChart
    metrics="kW"
    type="public"
    formattedTime={formattedTime}
    powerHistory={publicHistory}
  />
);

/**
 * Steps are written as two points close together, as one time can't hold two values: 0 at 21:29:59
 * and 10.8 at 21:30 make a jump within a second. Without the earlier point, the change would
 * spread over the whole gap since 20:30:59.
 */
const schedule = toPoints({
  '20:00': 3,
  '20:01': 3,
  '20:02': 3,
  '20:04': 3,
  '20:05': 3,
  '20:30': 3,
  '20:30:59': 0,
  '21:29:59': 0,
  '21:30': 10.8,
  '21:58:59': 10.8,
  '21:59': 0,
  '22:34:59': 0,
  '22:35': 10,
  '22:36': 10,
  '22:37': 10,
  '22:38': 10,
  '23:59': 10,
});

/**
 * Ends at 23:30, whereas the schedule goes on to 23:59.
 */
const homeHistory = toPoints({
  '20:00': 0,
  '20:01': 0,
  '20:02': 0,
  '20:10': 4,
  '20:45': 0,
  '20:50': 0,
  '21:00': 0,
  '21:30': 0,
  '21:39': 5,
  '22:00': 5,
  '22:05': 2,
  '22:19': 5,
  '22:35': 2,
  '23:00': 8,
  '23:30': 4,
});

const HomeCharging = () => (
  <ChargeSessionChart
    metrics="kW"
    type="home"
    formattedTime={formattedTime}
    smartChargingSchedule={schedule}
    powerHistory={homeHistory}
  />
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
