import { useState } from 'react';

import {
  Button,
  ButtonIcon,
  Checkbox,
  Icon,
  Item,
  Toggle,
  Typography,
} from '@/design_system/components';
import {
  circleSolid,
  locationPinLight,
  medalLight,
  rtlChevronIcon,
  trashLight,
} from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';

import {
  APITable,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { cornerProperties } from './cornerProperties';

const LONG_TEXT = 'Lorem Ipsum is simply dummy text of the printing and typesetting industry.';

const medal = <Icon icon={medalLight} size="M" />;
const pin = <Icon icon={locationPinLight} size="M" />;
const button = <Button size="M">Button</Button>;

export const ItemPage = () => {
  const { theme } = useTheme();
  const spaceBelow = { marginBottom: theme.spacingS };
  return (
    <PageContainer>
      <PageTitle>Item</PageTitle>
      <SectionDescription>
        Displays information and actions, in the sizes &quot;S&quot; and &quot;L&quot; and with
        different internal structures.
      </SectionDescription>
      <Example title="Plain" code={plainSample}>
        <Item title="Title" />
      </Example>
      <Example title="Plain with title color" code={colorSample}>
        <Item title="Title" titleStyle={{ color: theme.colorInfo }} />
      </Example>
      <Example
        title="Small Item with different internal structures"
        description='Items of size "S" can render elements on their left and right sides.'
        code={smallSample}
      >
        <SmallItems style={spaceBelow} />
      </Example>
      <Example title="Large Item with different internal structures" code={largeSample}>
        <Item size="L" title="Title" description={LONG_TEXT} leftElement={pin} style={spaceBelow} />
        <Item
          size="L"
          title="Title"
          description={LONG_TEXT}
          reverseTitle
          leftElement={pin}
          style={spaceBelow}
        />
        <Item size="L" title="Title" description={LONG_TEXT} style={spaceBelow} />
        <Item
          size="L"
          title="Title"
          description="Lorem Ipsum is simply dummy."
          leftElement={pin}
          rightElement={<Icon icon={rtlChevronIcon} size="M" iconColor={theme.colorPrimary} />}
          onPress={() => console.log('Pressed')}
          style={spaceBelow}
        />
        <Item
          size="L"
          title="Title"
          description="Lorem Ipsum."
          leftElement={pin}
          rightElement={button}
          style={spaceBelow}
        />
        <Item size="L" title="****3456" hint="Pay via" leftElement={pin} rightElement={button} />
      </Example>
      <SectionHeading>API</SectionHeading>
      <APITable propsCells={properties} />
    </PageContainer>
  );
};

const SmallItems = ({ style }: { style: { marginBottom: number } }) => {
  const { theme } = useTheme();
  const [isOn, setIsOn] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  const rightElements = {
    none: undefined,
    text: (
      <Typography type="controlLarge" bold>
        Value
      </Typography>
    ),
    icon: <ButtonIcon icon={trashLight} accessibilityLabel="Delete" />,
    toggle: <Toggle size="M" aria-label="Title" checked={isOn} onPress={setIsOn} />,
    checkbox: <Checkbox aria-label="Title" checked={isChecked} onPress={setIsChecked} />,
    button,
  };
  return (
    <>
      {Object.entries(rightElements).map(([name, rightElement]) => (
        <Item
          key={name}
          title="Title"
          leftElement={medal}
          rightElement={rightElement}
          style={style}
        />
      ))}
      <Item
        title="Title"
        leftElement={<Icon icon={circleSolid} size="M" iconColor={theme.colorSuccess} />}
        rightElement={
          <Button type="text" size="M" rightIcon={rtlChevronIcon}>
            More
          </Button>
        }
      />
    </>
  );
};

const properties = [
  { name: 'size', options: "'S' | 'L'", default: "'S'", description: "Defines the item's size." },
  { name: 'title', options: 'string', description: 'Sets the title.' },
  {
    name: 'titleStyle',
    options: 'StylePropsType',
    description: "Sets the title's color.",
  },
  { name: 'description', options: 'string', description: 'Sets the description.' },
  {
    name: 'reverseTitle',
    options: 'boolean',
    default: 'false',
    description: 'Places the title above the description.',
  },
  { name: 'hint', options: 'string', description: 'Sets the hint.' },
  {
    name: 'leftElement',
    options: 'ReactNode',
    description: 'The element on the left side.',
  },
  {
    name: 'rightElement',
    options: 'ReactNode',
    description: 'The element on the right side.',
  },
  ...cornerProperties(),
  {
    name: 'All properties of Pressable',
    description: "The item's wrapper supports all properties of Pressable.",
  },
];

const plainSample = `
import { Item } from '@/design_system/components';

const Example = () => <Item title="Title" />;
`;

const colorSample = `
import { Item } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

const Example = () => {
  const { theme } = useTheme();
  return (
    <Item title="Title" titleStyle={{ color: theme.colorInfo }} />
  );
};
`;

const smallSample = `
import { useState } from 'react';
import {
  Button,
  ButtonIcon,
  Checkbox,
  Icon,
  Item,
  Toggle,
  Typography,
} from '@/design_system/components';

const medal = <Icon icon={medalLight} size="M" />;

const Example = () => {
  const { theme } = useTheme();
  const [isOn, setIsOn] = useState(false);
  const [isChecked, setIsChecked] = useState(false);
  return (
    <>
      <Item title="Title" leftElement={medal} />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={
          <Typography type="controlLarge" bold>
            Value
          </Typography>
        }
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<ButtonIcon icon={trashLight} />}
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={
          <Toggle size="M" checked={isOn} onPress={setIsOn} />
        }
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={
          <Checkbox checked={isChecked} onPress={setIsChecked} />
        }
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<Button size="M">Button</Button>}
      />
      <Item
        title="Title"
        leftElement={
          <Icon
            icon={circleSolid}
            size="M"
            iconColor={theme.colorSuccess}
          />
        }
        rightElement={
          <Button type="text" size="M" rightIcon={rtlChevronIcon}>
            More
          </Button>
        }
      />
    </>
  );
};
`;

const largeSample = `
import { Button, Icon, Item } from '@/design_system/components';

const pin = <Icon icon={locationPinLight} size="M" />;

const Example = () => {
  const { theme } = useTheme();
  return (
    <>
      <Item
        size="L"
        title="Title"
        description="Lorem Ipsum."
        leftElement={pin}
      />
      <Item
        size="L"
        title="Title"
        description="Lorem Ipsum."
        reverseTitle
        leftElement={pin}
      />
      <Item
        size="L"
        title="Title"
        description="Lorem Ipsum."
        leftElement={pin}
        rightElement={
          <Icon
            icon={rtlChevronIcon}
            size="M"
            iconColor={theme.colorPrimary}
          />
        }
        onPress={() => console.log('Pressed')}
      />
      <Item
        size="L"
        title="****3456"
        hint="Pay via"
        leftElement={pin}
        rightElement={<Button size="M">Button</Button>}
      />
    </>
  );
};
`;
