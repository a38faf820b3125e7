/*
 * Renders the documentation page for HomeCharger, with one sample for the three types and one for
 * the text in the circle. Both samples spread the same charger object and add what sets them
 * apart. The table of props mixes rows written here with the shared icon rows.
 */
import { HomeCharger } from '@/design_system/components';
import { boltSolid } from '@/design_system/icons';

import {
  APITable,
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from '../properties';

export const HomeChargerPage = () => (
  <PageContainer>
    <PageTitle>HomeCharger</PageTitle>
    <SectionDescription>Helps to display a charger at home.</SectionDescription>
    <Example
      title="Types"
      description="Types available are 'primary', 'success' and 'danger'."
      code={codeOf(Types)}
      gap="S"
    >
      <Types />
    </Example>
    <Example
      title="InfoText"
      description="An information text in the centre of the circle."
      code={codeOf(InfoText)}
    >
      <InfoText />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Icon and picture common to the samples. The path in require has to be a literal string, because
 * the React Native bundler resolves it at build time; a path put together at run time would not be
 * found.
 */
const charger = {
  icon: boltSolid,
  image: require('@/design_system/docs/assets/home-charger.png'),
};

const Types = () => (
  <>
    <HomeCharger {...charger} type="primary" label="Ready" />
    <HomeCharger {...charger} type="success" label="Preparing" />
    <HomeCharger {...charger} type="danger" label="Not Connected to Power Source" />
  </>
);

/**
 * The handler just logs, which is enough to see in the console that a press arrives.
 */
const InfoText = () => (
  <HomeCharger
    {...charger}
    type="success"
    label="Preparing"
    infoText="Tap here to confirm charging"
    onPress={() => console.log('Press!!!')}
  />
);

/**
 * Object.values adds the shared icon rows in the order of their keys. A row added to
 * iconProperties therefore turns up here by itself, unlike on the Icon page, which picks its rows
 * by name.
 */
const properties = [
  {
    name: 'type',
    options: "'primary' | 'success' | 'danger'",
    description: 'Sets the type.',
  },
  ...Object.values(iconProperties),
  { name: 'label', options: 'string', description: 'Sets the label text.' },
  { name: 'image', options: 'ImageSourcePropType', description: 'The picture to show.' },
  {
    name: 'infoText',
    options: 'string',
    description: 'The text in the centre of the circle.',
  },
  {
    name: 'onPress',
    options: '() => void',
    description: 'Called when the circle in the centre is pressed.',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: "Custom styles for the charger's grid.",
  },
];
