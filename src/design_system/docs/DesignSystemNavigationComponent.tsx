import { getPathFromState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy } from 'react';

import { useTheme } from '@/design_system/theme';

import { DesignSystemPageName } from './DesignSystemPageName';
import { PageFrame } from './PageFrame';
import { demos, pages, type PageLoader } from './pages';

const Stack = createNativeStackNavigator();

const toComponent = (load: PageLoader) =>
  lazy(async () => {
    const [page] = Object.values(await load());
    return { default: page! };
  });

const screens = [
  ...Object.values(DesignSystemPageName).map((name) => ({ name, load: pages[name] })),
  ...Object.entries(demos).map(([name, load]) => ({ name, load })),
].map(({ name, load }) => ({ name, component: toComponent(load) }));

// Each page has its own address; the index lies under it, so that the way back leads there.
export const linking = {
  prefixes: [],
  // The chosen theme and direction stay when a page is loaded again.
  getPathFromState: (...state: Parameters<typeof getPathFromState>) =>
    getPathFromState(...state).replace(/\?.*/, '') + location.search,
  config: {
    initialRouteName: DesignSystemPageName.Main,
    screens: Object.fromEntries(
      screens.map(({ name }) => [
        name,
        name === DesignSystemPageName.Main ? 'showcase' : `showcase/${name}`,
      ]),
    ),
  },
};

/** The catalogue of the design system: its index and a page for each component. */
export const DesignSystemNavigationComponent = () => {
  const { theme } = useTheme();
  return (
    <Stack.Navigator
      initialRouteName={DesignSystemPageName.Main}
      screenLayout={({ children }) => <PageFrame>{children}</PageFrame>}
      screenOptions={{
        headerShown: false,
        contentStyle: { backgroundColor: theme.colorBase },
      }}
    >
      {screens.map(({ name, component }) => (
        <Stack.Screen key={name} name={name} component={component} />
      ))}
    </Stack.Navigator>
  );
};
