/*
 * Documents Battery in its two modes, with a known charge and without one. Each example component
 * is rendered live and handed to codeOf as well, so the drawing and its code come from one
 * definition. The property table is written by hand and needs its own update when the props
 * change.
 */
import { Battery } from '@/design_system/components';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';

export const BatteryPage = () => (
  <PageContainer>
    <PageTitle>Battery</PageTitle>
    <SectionDescription>The visual representation of a chargeable battery.</SectionDescription>
    <Example
      title="Charge Percentage"
      description="The battery shows the given charge and marks the segment that will be charged next."
      spacingBelow="l"
      code={codeOf(ChargePercentage)}
    >
      <ChargePercentage />
    </Example>
    <Example
      title="Infinite Charging"
      description="Without a charge percentage the battery simulates endless charging, for charging that comes without any percentage details."
      spacingBelow="l"
      code={codeOf(InfiniteCharging)}
    >
      <InfiniteCharging />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const ChargePercentage = () => <Battery chargePercentage={59} />;

/**
 * Leaving chargePercentage out is what selects the endless simulation, so there is no separate
 * flag to set here.
 */
const InfiniteCharging = () => <Battery />;

const properties = [
  {
    name: 'chargePercentage',
    options: 'number',
    description: 'The charged share of the battery in percent.',
  },
  {
    name: 'sharpBorder',
    options: 'boolean',
    description: 'When set, the element loses its default border radius.',
  },
  {
    name: 'All properties of View',
    description: "The battery's wrapper supports all properties of View.",
  },
];
