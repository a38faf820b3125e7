/*
 * Builds a tab navigator whose bar is drawn with the design system's own navigation components.
 * The keys of the icons record become the tab screens, and the bar finds a route's icon by the
 * same key. Pressing a link calls navigate; the navigator then updates its state and the bar
 * renders with the new index selected.
 */
import { createBottomTabNavigator, type BottomTabBarProps } from '@react-navigation/bottom-tabs';

import { MainNavContainer, MainNavLink } from '@/design_system/components';
import { creditCardLight, houseLight, locationPinLight } from '@/design_system/icons';
import { useTheme } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

import { PageContainer, PageTitle } from '../kit';

/**
 * Created once at module level; inside the component, each render would make a new navigator and
 * remount the screens.
 */
const Tab = createBottomTabNavigator();
/**
 * Key order is tab order, so an added entry brings its own tab and icon.
 */
const icons = { Home: houseLight, Map: locationPinLight, Payment: creditCardLight };

/** A whole main navigation at the foot of its screens. */
export const BottomNavigationDemo = () => {
  const { theme } = useTheme();
  return (
    <Tab.Navigator
      screenOptions={{ headerShown: false, sceneStyle: { backgroundColor: theme.colorBase } }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {Object.keys(icons).map((name) => (
        <Tab.Screen key={name} name={name} component={DemoScreen} />
      ))}
    </Tab.Navigator>
  );
};

const DemoScreen = ({ route }: { route: { name: string } }) => (
  <PageContainer>
    <PageTitle>{route.name}</PageTitle>
  </PageContainer>
);

/**
 * With Map open, state.index is 1, so only the second link is selected.
 */
const TabBar = ({ state, navigation }: BottomTabBarProps) => {
  const { theme } = useTheme();
  return (
    <SafeAreaView
      edges={['bottom', 'left', 'right']}
      style={[{ backgroundColor: theme.color1 }, theme.shadows.shadowSecondary]}
    >
      <MainNavContainer>
        {state.routes.map(({ key, name }, index) => (
          <MainNavLink
            key={key}
            icon={icons[name as keyof typeof icons]}
            label={name}
            aria-selected={index === state.index}
            onPress={() => navigation.navigate(name)}
          />
        ))}
      </MainNavContainer>
    </SafeAreaView>
  );
};
