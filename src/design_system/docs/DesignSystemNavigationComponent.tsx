import { getPathFromState } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { Component, lazy, Suspense, type ReactNode } from 'react';
import { ScrollView } from 'react-native';

import { Typography } from '@/design_system/components';
import { useTheme } from '@/design_system/theme';

import { DesignSystemPageName } from './DesignSystemPageName';
import { demos, pages, type PageLoader } from './pages';

const Stack = createNativeStackNavigator();

const toComponent = (load: PageLoader) => lazy(async () => ({ default: await load() }));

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

/** Waits for a page's file, and keeps a page that fails from taking the catalogue with it. */
class PageFrame extends Component<{ children: ReactNode }, { error?: unknown }> {
  state: { error?: unknown } = {};

  static getDerivedStateFromError(error: unknown) {
    return { error };
  }

  render() {
    const { error } = this.state;
    if (!error) return <Suspense fallback={null}>{this.props.children}</Suspense>;
    return (
      <ScrollView contentContainerStyle={{ padding: 20 }}>
        <Typography>{String(error)}</Typography>
      </ScrollView>
    );
  }
}
