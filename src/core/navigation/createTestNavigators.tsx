/*
 * Turns a nested object of screen names into real native stacks, so that tests can navigate
 * without the app's own screens. `Frame` puts the store and the container around what is rendered,
 * and the ref returned beside it steers that same container.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { ScreenName } from '../ScreenName';
import type { AppStore } from '../store';
import type { AppParamList } from './AppScreenProps';

/** Names of screens; those with screens of their own are navigators. */
type Screens = { [Name in ScreenName]?: Screens };

const { Navigator, Screen } = createNativeStackNavigator();

/**
 * Recurses down to the leaves: `{ HomeTabs: { PublicChargingStack: {} } }` becomes a stack whose
 * one screen is a stack with one empty screen.
 */
function toComponent(screens: Screens): ComponentType {
  const entries = Object.entries(screens).map(
    ([name, inner]) => [name, toComponent(inner)] as const,
  );
  // Made once per call, outside of rendering: a component type created anew in each render would
  // remount its screens.
  const Level = () => (
    <Navigator screenOptions={{ headerShown: false }}>
      {entries.map(([name, component]) => (
        <Screen key={name} name={name} component={component} />
      ))}
    </Navigator>
  );
  return entries.length ? Level : () => null;
}

/** For tests: empty screens that what is rendered in `Frame` can open, and where it has led. */
export function createTestNavigators(store: AppStore, screens: Screens) {
  const navigation = createNavigationContainerRef<AppParamList>();
  const Navigators = toComponent(screens);
  const Frame = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        {children}
        <Navigators />
      </NavigationContainer>
    </Provider>
  );
  return { Frame, navigation };
}
