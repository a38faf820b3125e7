/*
 * Documents the two map markers, the cluster and the pin, in their variants. Small components hold
 * the samples; each is rendered and also handed to codeOf, so the snippet follows the sample. The
 * two property tables are plain data at the end, and the pin's table takes over the icon rows that
 * other pages share. No map is needed: the markers are drawn directly on the page.
 */
import { ClusterMarker, PinMarker } from '@/design_system/components';
import { type2 } from '@/design_system/components/connector/connectorIconsMap';
import { PlugDrawing } from '@/design_system/docs/drawings';
import { boltSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  codeOf,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { iconProperties } from '../properties';

/**
 * The two progress groups have separate showcases but share one snippet, as codeOf takes both
 * components in a single call. That is why they are written out with Showcase and CodeSnippet
 * instead of Example.
 */
export const MapMarkersPage = () => {
  // Needed just for the gap between the two property tables.
  const { theme } = useTheme();
  return (
    <PageContainer>
      <PageTitle>Map Markers</PageTitle>
      <SectionDescription>
        The design system has its own map markers (map pins), which are made to work with Google
        Maps.
      </SectionDescription>
      <Example
        title="ClusterMarker"
        description="The cluster marker suits maps with clustering."
        code={codeOf(Cluster)}
      >
        <Cluster />
      </Example>
      <Example
        title="PinMarker"
        description="The default map marker. It supports icons of the design system and AC/DC data."
        code={codeOf(Pins)}
        row
        gap="M"
      >
        <Pins />
      </Example>
      <Example
        title="PinMarker with custom or external icon"
        description="Custom icons work too."
        code={codeOf(DrawnPins)}
        row
        gap="M"
      >
        <DrawnPins />
      </Example>
      <Example
        title="Selected PinMarker"
        description="Highlighted styles show that a pin is the active one."
        code={codeOf(Selected)}
      >
        <Selected />
      </Example>
      <SectionHeading>PinMarker with progress indicator</SectionHeading>
      <SectionDescription spacingBelow="s">
        The pin can draw a progress bar or a progress circle of the given length.
      </SectionDescription>
      <Showcase row gap="M">
        <ProgressBars />
      </Showcase>
      <Showcase row gap="M">
        <ProgressCircles />
      </Showcase>
      <CodeSnippet>{codeOf(ProgressBars, ProgressCircles)}</CodeSnippet>
      <SectionHeading>ClusterMarker API</SectionHeading>
      <APITable propsCells={clusterProperties} style={{ marginBottom: theme.spacingL }} />
      <SectionHeading>PinMarker API</SectionHeading>
      <APITable propsCells={pinProperties} />
    </PageContainer>
  );
};

/**
 * A sample count of five; nothing is clustered here, as the marker is told the number.
 */
const Cluster = () => <ClusterMarker wrappedPins={5} />;

/**
 * Goes from the bare pin to one with an icon and then through the three accepted values of acDc.
 */
const Pins = () => (
  <>
    <PinMarker />
    <PinMarker icon={boltSolid} />
    <PinMarker icon={boltSolid} acDc="AC" />
    <PinMarker icon={boltSolid} acDc="DC" />
    <PinMarker icon={boltSolid} acDc="AC/DC" />
  </>
);

/**
 * An element, not a component, made once and reused on each render of the pins. It takes no props,
 * so sharing it is enough.
 */
const plug = <PlugDrawing />;

/**
 * Shows the two ways to bring a drawing: customSVG takes an icon object such as type2, externalSVG
 * takes a finished React element.
 */
const DrawnPins = () => (
  <>
    <PinMarker customSVG={type2} acDc="AC" />
    <PinMarker externalSVG={plug} acDc="AC" />
  </>
);

const Selected = () => <PinMarker selected />;

/**
 * Raises the length and the content together: 10 on a bare pin, 50 with an icon, 75 with an icon
 * and the current type.
 */
const ProgressBars = () => (
  <>
    <PinMarker progressType="bar" progressPercentage={10} />
    <PinMarker icon={boltSolid} progressType="bar" progressPercentage={50} />
    <PinMarker icon={boltSolid} acDc="AC" progressType="bar" progressPercentage={75} />
  </>
);

/**
 * Repeats the pins and lengths of the bars and changes just progressType, so the two styles can be
 * compared side by side. Keep the numbers in step with the bars.
 */
const ProgressCircles = () => (
  <>
    <PinMarker progressType="circle" progressPercentage={10} />
    <PinMarker icon={boltSolid} progressType="circle" progressPercentage={50} />
    <PinMarker icon={boltSolid} acDc="AC" progressType="circle" progressPercentage={75} />
  </>
);

const clusterProperties = [
  {
    name: 'wrappedPins',
    options: 'number',
    description: 'How many regular markers the cluster wraps.',
  },
];

/**
 * Spreads every shared icon row first, so a row added to iconProperties appears here without a
 * change to this list. The rows after it belong to the pin alone.
 */
const pinProperties = [
  ...Object.values(iconProperties),
  {
    name: 'acDc',
    options: "'AC' | 'DC' | 'AC/DC'",
    description: 'Small text with the alternating or direct current data.',
  },
  {
    name: 'progressType',
    options: "'bar' | 'circle'",
    default: "'bar'",
    description: 'The style of the progress element.',
  },
  {
    name: 'progressPercentage',
    options: 'number | null',
    default: 'null',
    description: 'When it is a number, a progress bar of that length is drawn.',
  },
  {
    name: 'selected',
    options: 'boolean',
    default: 'false',
    description: 'When set, the marker gets highlighted styles.',
  },
];
