/** @jest-environment node */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  DrawerRouter,
  NavigationContainer,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { ChargingHistoryStackComponent } from './ChargingHistoryStack';
import { MyBalanceStackComponent } from './MyBalanceStack';
import { UserProfileStackComponent } from './UserStack';

/**
 * The store and the ref serve all the tests here; the tree is rendered anew before each of them.
 */
const app = startStoreForEach();
const navigation = createNavigationContainerRef<AppParamList>();

/** The home drawer without its animation. */
const Drawer = ({ children }: { children: ReactNode }) => {
  // The state comes from the library's own DrawerRouter, so navigation and history work as in a
  // real drawer; just the drawing is replaced.
  const { state, descriptors, NavigationContent } = useNavigationBuilder(DrawerRouter, {
    children,
  });
  // The route in focus is the only one drawn, so the queries do not find buttons of the other
  // sections.
  const { key } = state.routes[state.index]!;
  return <NavigationContent>{descriptors[key]!.render()}</NavigationContent>;
};
const { Navigator, Screen } = createNavigatorFactory(Drawer)();

// Signs in before the render, so the sections start with an account. HomeTabs comes first and is
// therefore where the drawer begins; it draws nothing, because the tests look at its name alone.
beforeEach(async () => {
  await app.signIn('full');
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="HomeTabs">{() => null}</Screen>
          <Screen name="UserStack" component={UserProfileStackComponent} />
          <Screen name="MyBalanceStack" component={MyBalanceStackComponent} />
          <Screen name="ChargingHistoryStack" component={ChargingHistoryStackComponent} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
});

const where = () => {
  // A drawer that is closed by default has an entry of type 'drawer' in its history just while it
  // is open, so finding one means that the menu is showing.
  const isMenuOpen = navigation
    .getRootState()!
    .history?.some((entry) => (entry as { type: string }).type === 'drawer');
  return `${navigation.getCurrentRoute()?.name}${isMenuOpen ? ' below the menu' : ''}`;
};
const goBack = () => fireEvent.press(screen.getByRole('button', { name: 'Go back' }));

// With initial set to false, the list lies below the summary. An ordinary step back would show
// ChargingHistory, but shouldNavigateToMap makes the header lead to HomeTabs.
test('what the end of a charge has opened leads to the map, and is gone from the history', () => {
  const params = { sessionId: 1, shouldNavigateToMap: true };
  act(() =>
    navigation.navigate('ChargingHistoryStack', {
      screen: 'SessionSummary',
      initial: false,
      params,
    }),
  );
  goBack();
  expect(where()).toBe('HomeTabs');
  // No screen is named this time, so a summary left on the section's stack would come up again
  // here.
  act(() => navigation.navigate('ChargingHistoryStack'));
  expect(where()).toBe('ChargingHistory');
});

// Without initial: false the page becomes the first route of its stack, even if it is not the
// section's usual start. Nothing lies behind it, so going back leaves the section. UserDetails
// returns to the tabs with the menu closed, the other pages with it open.
test.each([
  ['UserStack', 'UserDetails', 'HomeTabs'],
  ['UserStack', 'UserProfile', 'HomeTabs below the menu'],
  ['MyBalanceStack', 'AutoTopUp', 'HomeTabs below the menu'],
  ['ChargingHistoryStack', 'UserInvoice', 'HomeTabs below the menu'],
] as const)('entered at once, %s > %s leads back to %s', (section, page, expected) => {
  act(() => navigation.navigate(section, { screen: page }));
  expect(where()).toBe(page);
  goBack();
  expect(where()).toBe(expected);
});
