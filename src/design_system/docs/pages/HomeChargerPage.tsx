import { HomeCharger } from '@/design_system/components';
import { boltSolid } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from './iconProperties';

const homeCharger = require('../assets/home-charger.png');

export const HomeChargerPage = () => {
  const { theme } = useTheme();
  const spaceBelow = { marginBottom: theme.spacingS };
  const picture = { icon: boltSolid, image: homeCharger };
  return (
    <PageContainer>
      <PageTitle>HomeCharger</PageTitle>
      <SectionDescription>Helps to display a charger at home.</SectionDescription>
      <Example
        title="Types"
        description="Types available are 'primary', 'success' and 'danger'."
        code={typesSample}
      >
        <HomeCharger {...picture} type="primary" label="Ready" style={spaceBelow} />
        <HomeCharger {...picture} type="success" label="Preparing" style={spaceBelow} />
        <HomeCharger {...picture} type="danger" label="Not Connected to Power Source" />
      </Example>
      <Example
        title="InfoText"
        description="An information text in the centre of the circle."
        code={infoTextSample}
      >
        <HomeCharger
          {...picture}
          type="success"
          label="Preparing"
          infoText="Tap here to confirm charging"
          onPress={() => console.log('Press!!!')}
        />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable
        propsCells={[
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
            options: 'void',
            description: 'Called when the circle in the centre is pressed.',
          },
          {
            name: 'style',
            options: 'StyleProp<ViewStyle>',
            default: 'undefined',
            description: "Custom styles for the charger's grid.",
          },
        ]}
      />
    </PageContainer>
  );
};

const typesSample = `
import { HomeCharger } from '@/design_system/components';

const homeCharger = require('../assets/home-charger.png');

const Example = () => (
  <>
    <HomeCharger
      type="primary"
      icon={boltSolid}
      label="Ready"
      image={homeCharger}
    />
    <HomeCharger
      type="success"
      icon={boltSolid}
      label="Preparing"
      image={homeCharger}
    />
    <HomeCharger
      type="danger"
      icon={boltSolid}
      label="Not Connected to Power Source"
      image={homeCharger}
    />
  </>
);
`;

const infoTextSample = `
import { HomeCharger } from '@/design_system/components';

const homeCharger = require('../assets/home-charger.png');

const Example = () => (
  <HomeCharger
    type="success"
    icon={boltSolid}
    label="Preparing"
    infoText="Tap here to confirm charging"
    image={homeCharger}
    onPress={() => console.log('Press!!!')}
  />
);
`;
