import { StyleSheet } from 'react-native';

import { ClusterMarker, PinMarker } from '@/design_system/components';
import { type2 } from '@/design_system/components/connector/connectorIconsMap';
import { boltSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import { PlugDrawing } from '../drawings/PlugDrawing';
import {
  APITable,
  CodeSnippet,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
  Showcase,
} from '../kit';
import { iconProperties } from './iconProperties';

const plug = <PlugDrawing />;

export const MapMarkersPage = () => {
  const { theme } = useTheme();
  const row = [styles.row, { gap: theme.spacingM }];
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
        code={clusterSample}
      >
        <ClusterMarker wrappedPins={5} />
      </Example>
      <Example
        title="PinMarker"
        description="The default map marker. It supports icons of the design system and AC/DC data."
        code={pinSample}
        style={row}
      >
        <PinMarker />
        <PinMarker icon={boltSolid} />
        <PinMarker icon={boltSolid} acDc="AC" />
        <PinMarker icon={boltSolid} acDc="DC" />
        <PinMarker icon={boltSolid} acDc="AC/DC" />
      </Example>
      <Example
        title="PinMarker with custom or external icon"
        description="Custom icons work too."
        code={customSample}
        style={row}
      >
        <PinMarker customSVG={type2} acDc="AC" />
        <PinMarker externalSVG={plug} acDc="AC" />
      </Example>
      <Example
        title="Selected PinMarker"
        description="Highlighted styles show that a pin is the active one."
        code={selectedSample}
      >
        <PinMarker selected />
      </Example>
      <SectionHeading>PinMarker with progress indicator</SectionHeading>
      <SectionDescription spacingBelow="s">
        The pin can draw a progress bar or a progress circle of the given length.
      </SectionDescription>
      {(['bar', 'circle'] as const).map((progressType) => (
        <Showcase key={progressType} style={row}>
          <PinMarker progressType={progressType} progressPercentage={10} />
          <PinMarker icon={boltSolid} progressType={progressType} progressPercentage={50} />
          <PinMarker
            icon={boltSolid}
            acDc="AC"
            progressType={progressType}
            progressPercentage={75}
          />
        </Showcase>
      ))}
      <CodeSnippet>{progressSample}</CodeSnippet>
      <SectionHeading>ClusterMarker API</SectionHeading>
      <APITable
        style={{ marginBottom: theme.spacingL }}
        propsCells={[
          {
            name: 'wrappedPins',
            options: 'number',
            description: 'How many regular markers the cluster wraps.',
          },
        ]}
      />
      <SectionHeading>PinMarker API</SectionHeading>
      <APITable propsCells={pinProperties} />
    </PageContainer>
  );
};

const styles = StyleSheet.create({ row: { flexDirection: 'row', flexWrap: 'wrap' } });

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

const clusterSample = `
import { ClusterMarker } from '@/design_system/components';

const Example = () => <ClusterMarker wrappedPins={5} />;
`;

const pinSample = `
import { PinMarker } from '@/design_system/components';

const Example = () => (
  <>
    <PinMarker />
    <PinMarker icon={boltSolid} />
    <PinMarker icon={boltSolid} acDc="AC" />
    <PinMarker icon={boltSolid} acDc="DC" />
    <PinMarker icon={boltSolid} acDc="AC/DC" />
  </>
);
`;

const customSample = `
import { PinMarker } from '@/design_system/components';

import { PlugDrawing } from './PlugDrawing';

const type2 = {
  viewBox: '0 0 40 36',
  d: 'M8.08 0 H31.92 ...',
  fillRule: 'evenodd',
  clipRule: 'evenodd',
};
const plug = <PlugDrawing />;

const Example = () => (
  <>
    <PinMarker customSVG={type2} acDc="AC" />
    <PinMarker externalSVG={plug} acDc="AC" />
  </>
);
`;

const selectedSample = `
import { PinMarker } from '@/design_system/components';

const Example = () => <PinMarker selected />;
`;

const progressSample = `
import { PinMarker } from '@/design_system/components';

const Example = () => (
  <>
    <PinMarker progressType="bar" progressPercentage={10} />
    <PinMarker icon={boltSolid} progressType="bar" progressPercentage={50} />
    <PinMarker icon={boltSolid} acDc="AC" progressType="bar" progressPercentage={75} />
    <PinMarker progressType="circle" progressPercentage={10} />
    <PinMarker icon={boltSolid} progressType="circle" progressPercentage={50} />
    <PinMarker icon={boltSolid} acDc="AC" progressType="circle" progressPercentage={75} />
  </>
);
`;
