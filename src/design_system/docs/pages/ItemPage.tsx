/*
 * Renders the documentation page for Item, from a plain title to small and large items with
 * elements at their sides. Icons that need no theme are created once at module level and reused,
 * while colored ones are built inside the samples, where the theme hook can run. SmallItems holds
 * the state of its toggle and checkbox; the remaining samples are stateless. The table of props
 * ends with the shared corner rows and a note on Pressable.
 */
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
  codeOf,
  Example,
  PageContainer,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { cornerProperties } from '../properties';

export const ItemPage = () => (
  <PageContainer>
    <PageTitle>Item</PageTitle>
    <SectionDescription>
      Displays information and actions, in the sizes &quot;S&quot; and &quot;L&quot; and with
      different internal structures.
    </SectionDescription>
    <Example title="Plain" code={codeOf(Plain)}>
      <Plain />
    </Example>
    <Example title="Plain with title color" code={codeOf(TitleColor)}>
      <TitleColor />
    </Example>
    <Example
      title="Small Item with different internal structures"
      description='Items of size "S" can render elements on their left and right sides.'
      code={codeOf(SmallItems)}
      gap="S"
    >
      <SmallItems />
    </Example>
    <Example
      title="Large Item with different internal structures"
      code={codeOf(LargeItems)}
      gap="S"
    >
      <LargeItems />
    </Example>
    <SectionHeading>API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const Plain = () => <Item title="Title" />;

/**
 * The color is read through a hook, so this sample needs a function body, and the style object is
 * made anew on each render.
 */
const TitleColor = () => {
  const { theme } = useTheme();
  return <Item title="Title" titleStyle={{ color: theme.colorInfo }} />;
};

/**
 * One element can stand in many places because React elements are immutable descriptions: each
 * place still gets its own Icon instance. It can live outside a component since it uses no hook.
 */
const medal = <Icon icon={medalLight} size="M" />;

/**
 * Toggle and checkbox have separate states, so switching one leaves the other alone. The setters
 * are passed directly as onPress, which means that the value the control hands over becomes the
 * new state. Both carry an aria-label because the title beside them is not part of the control.
 */
const SmallItems = () => {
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
        rightElement={<ButtonIcon icon={trashLight} accessibilityLabel="Delete" />}
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<Toggle size="M" aria-label="Title" checked={isOn} onPress={setIsOn} />}
      />
      <Item
        title="Title"
        leftElement={medal}
        rightElement={<Checkbox aria-label="Title" checked={isChecked} onPress={setIsChecked} />}
      />
      <Item title="Title" leftElement={medal} rightElement={<Button size="M">Button</Button>} />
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

/**
 * Shared by the large items under the same rule as medal: no theme value may be used here, as
 * there is no component to call the hook in.
 */
const pin = <Icon icon={locationPinLight} size="M" />;
const longText = 'Lorem Ipsum is simply dummy text of the printing and typesetting industry.';

/**
 * The first three items use the same long text and differ in reverseTitle and the left element
 * alone, so their layouts can be compared directly. In the fourth the whole item takes the press
 * and the chevron is just an icon; in the last two a button sits on the right and the item has no
 * handler. The last one shows a hint in place of a description.
 */
const LargeItems = () => {
  const { theme } = useTheme();
  return (
    <>
      <Item size="L" title="Title" description={longText} leftElement={pin} />
      <Item size="L" title="Title" description={longText} reverseTitle leftElement={pin} />
      <Item size="L" title="Title" description={longText} />
      <Item
        size="L"
        title="Title"
        description="Lorem Ipsum is simply dummy."
        leftElement={pin}
        rightElement={<Icon icon={rtlChevronIcon} size="M" iconColor={theme.colorPrimary} />}
        onPress={() => console.log('Pressed')}
      />
      <Item
        size="L"
        title="Title"
        description="Lorem Ipsum."
        leftElement={pin}
        rightElement={<Button size="M">Button</Button>}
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

/**
 * The corner rows come from a function and are spread into the list. It is called without an
 * argument here, whereas the ItemsGroup page passes 'false'.
 */
const properties = [
  { name: 'size', options: "'S' | 'L'", default: "'S'", description: "Defines the item's size." },
  { name: 'title', options: 'string', description: 'Sets the title.' },
  {
    name: 'titleStyle',
    options: 'StyleProp<TextStyle>',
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
