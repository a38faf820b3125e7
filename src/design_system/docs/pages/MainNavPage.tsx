import { Typography } from '@/design_system/components';
import { links } from '@/platform/links';

import {
  APITable,
  CodeSnippet,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '../kit';
import { iconProperties } from './iconProperties';

const TAB_BAR_DOCUMENTATION = 'https://reactnavigation.org/docs/bottom-tab-navigator/#tabbar';

export const MainNavPage = () => (
  <PageContainer>
    <PageTitle>MainNav</PageTitle>
    <SectionDescription spacingBelow="s">
      The main navigation is a structure of components built over the bottom-tab navigator of the
      navigation library. It adds the styles of the design system and keeps the navigator&apos;s own
      interface. It consists of MainNavContainer and MainNavLink.
    </SectionDescription>
    <SectionDescription>
      A safe-area package is a further outside module that the main navigation needs in order to
      show correctly. The examples give the details.
    </SectionDescription>
    <SectionHeading>MainNavContainer</SectionHeading>
    <SectionDescription>
      Wraps the content of the tab navigator&apos;s tab bar. It is the layout building block of the
      main navigation.
    </SectionDescription>
    <SectionHeading>MainNavLink</SectionHeading>
    <SectionDescription>
      Every link inside the container is shown as a MainNavLink. Its label, icon and custom vector
      drawing can be configured.
    </SectionDescription>
    <SectionHeading>Usage</SectionHeading>
    <SectionDescription>
      A real example of the main navigation is available{' '}
      <PageLink page="BottomNavigationDemo">here</PageLink>.
    </SectionDescription>
    <SectionDescription spacingBelow="s">
      The behaviour and some styles of the main navigation are controlled by its parent component,
      the one that the tab navigator gets as its tab bar, as the example shows. More details on the
      navigation set-up are{' '}
      <Typography underline role="link" onPress={() => links.open(TAB_BAR_DOCUMENTATION)}>
        here
      </Typography>
      .
    </SectionDescription>
    <CodeSnippet>{sample}</CodeSnippet>
    <SectionHeading>MainNavLink API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

const properties = [
  iconProperties.icon,
  { ...iconProperties.customSVG, description: 'Set a custom SVG icon as object' },
  iconProperties.externalSVG,
  {
    name: 'label',
    options: 'string',
    description:
      'Sets the label under the icon. With a label the icon has size "M", without one size "L".',
  },
  {
    name: 'style',
    options: 'StyleProp<ViewStyle>',
    default: 'undefined',
    description: 'Custom styles for the link.',
  },
  {
    name: 'All properties of Pressable',
    description:
      'The link supports all properties of Pressable except style, which has a type of its own.',
  },
];

const sample = `
const BottomTabs = ({
  theme,
  state,
  descriptors,
  navigation,
  renderLabels,
}) => (
  <SafeAreaView
    edges={['bottom', 'left', 'right']}
    style={{ backgroundColor: theme.color1 }}
  >
    <MainNavContainer>
      {state.routes.map((route) => (
        <MainNavLink />
      ))}
    </MainNavContainer>
  </SafeAreaView>
);

const Tab = createBottomTabNavigator();

const App = () => {
  const { theme } = useTheme();
  return (
    <SafeAreaProvider>
      <NavigationContainer>
        <Tab.Navigator
          screenOptions={{ headerShown: false }}
          tabBar={(props) => (
            <BottomTabs {...props} theme={theme} renderLabels />
          )}
        >
          <Tab.Screen name="Map" component={MapScreen} />
          <Tab.Screen name="Help" component={HelpScreen} />
        </Tab.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>
  );
};
`;
