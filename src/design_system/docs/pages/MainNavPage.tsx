/*
 * Explains the main navigation and also holds a working one. Route names start as the keys of one
 * icon map, become screens in the demo, and come back through the navigator's state to the custom
 * tab bar, which draws a link for each route. A press on a link calls navigate, the navigator
 * updates its index, and the bar marks the new link as selected. The page shows the full set-up as
 * a snippet and links to the running demo.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { NavigationContainer } from '@react-navigation/native';

import { MainNavContainer, MainNavLink, Typography } from '@/design_system/components';
import {
  APITable,
  codeOf,
  CodeSnippet,
  PageContainer,
  PageLink,
  PageTitle,
  SectionDescription,
  SectionHeading,
} from '@/design_system/docs/kit';
import { creditCardLight, houseLight, locationPinLight } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { links } from '@/platform/links';
import { SafeAreaProvider, SafeAreaView } from '@/platform/safe-area';

import { iconProperties } from '../properties';

const TAB_BAR_DOCUMENTATION = 'https://reactnavigation.org/docs/bottom-tab-navigator/#tabbar';

/**
 * Hands App to codeOf without rendering it, so no second navigation container is mounted inside
 * the page. The live version is reached through the PageLink.
 */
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
    <CodeSnippet>{codeOf(App)}</CodeSnippet>
    <SectionHeading>MainNavLink API</SectionHeading>
    <APITable propsCells={properties} />
  </PageContainer>
);

/**
 * Created once for the module. Creating it during a render would give new component types each
 * time, and React would then remount the screens and lose their state.
 */
const Tab = createBottomTabNavigator();
/**
 * The keys do three jobs: they are the route names, the visible labels and the icon lookup. Their
 * order here is the order of the tabs, so Home comes first. A new tab needs just a new entry.
 */
const icons = { Home: houseLight, Map: locationPinLight, Payment: creditCardLight };

/**
 * Draws the bar from the navigator's own state instead of keeping a selection itself. With routes
 * Home, Map and Payment and state.index 1, the Map link alone is selected. Without renderLabels
 * the visible label is undefined, but the accessibility label still carries the name, so screen
 * readers can tell the links apart. The cast on the icon lookup holds as long as the routes come
 * from the icon map.
 */
const BottomTabs = ({
  state,
  navigation,
  renderLabels,
}: BottomTabBarProps & { renderLabels: boolean }) => {
  // The bar paints the safe area at the bottom and sides in its own colour; the top edge is left
  // out because the bar sits at the foot of the screen.
  const { theme } = useTheme();
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={{ backgroundColor: theme.color1 }}>
      <MainNavContainer>
        {state.routes.map(({ key, name }, index) => (
          <MainNavLink
            key={key}
            icon={icons[name as keyof typeof icons]}
            label={renderLabels ? name : undefined}
            accessibilityLabel={name}
            aria-selected={index === state.index}
            onPress={() => navigation.navigate(name)}
          />
        ))}
      </MainNavContainer>
    </SafeAreaView>
  );
};

/**
 * One component serves all the tabs; the navigator passes in the route, and its name becomes the
 * title.
 */
const Place = ({ route }: { route: { name: string } }) => (
  <PageContainer>
    <PageTitle>{route.name}</PageTitle>
  </PageContainer>
);

/** A whole main navigation at the foot of its screens. */
export const BottomNavigationDemo = () => {
  // The theme colours the scene behind the screens. The tab bar is returned as an element, not
  // called as a function, so BottomTabs is a component of its own and may use hooks.
  const { theme } = useTheme();
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: theme.colorBase } }}
      tabBar={(props) => <BottomTabs {...props} renderLabels />}
    >
      {Object.keys(icons).map((name) => (
        <Tab.Screen key={name} name={name} component={Place} />
      ))}
    </Tab.Navigator>
  );
};

/**
 * The order of nesting matters: the tab navigator needs a NavigationContainer above it, and the
 * safe-area provider encloses everything that reads the insets.
 */
const App = () => (
  <SafeAreaProvider>
    <NavigationContainer>
      <BottomNavigationDemo />
    </NavigationContainer>
  </SafeAreaProvider>
);

/**
 * Reuses the shared icon rows. For the custom SVG row the spread comes first, so the description
 * written after it replaces the shared one while the other fields stay.
 */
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
