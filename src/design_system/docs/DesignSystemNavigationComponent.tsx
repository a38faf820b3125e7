import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { lazy } from 'react';

import { useTheme } from '@/design_system/theme';

import { DesignSystemPageName } from './DesignSystemPageName';
import { PageFrame } from './PageFrame';
import { pages, type PageLoader } from './pages';

const Stack = createNativeStackNavigator();

const toComponent = (name: string, load?: PageLoader) =>
  lazy(async () => {
    const [Page] = Object.values((await load?.()) ?? {});
    if (!Page) throw new Error(`There is no page for ${name}.`);
    return { default: Page };
  });

const screens = Object.values(DesignSystemPageName).map((name) => ({
  name,
  component: toComponent(name, pages[name]),
}));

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
