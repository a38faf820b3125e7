/** @jest-environment node */
import {
  createNavigationContainerRef,
  createNavigatorFactory,
  DrawerRouter,
  NavigationContainer,
  StackRouter,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { act, render } from '@testing-library/react-native';
import { Fragment, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { selectLocations } from '@/backend/map';
import { setIsAdHoc } from '@/core/authentication/authenticationSlice';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { ActiveSessionScreen } from './ActiveSessionScreen';

const app = startStoreForEach();
// Each test begins with a charge that is already running.
beforeEach(async () => {
  await app.signIn('full');
  app.control.session({ email: 'full', do: 'start', evseId: 13 });
  app.control.session({ email: 'full', do: 'plugIn' });
});

const nextFrame = () => new Promise(requestAnimationFrame);

/** What the screen shows is read once the location is there. The store tells of it a frame later. */
const settle = () =>
  act(async () => {
    // The loop has no end of its own: if the locations never come, the test runs into its time
    // limit. The frames afterwards let the store tell its subscribers, and the second `settled`
    // waits for the requests that follow from that.
    await app.settled();
    while (!selectLocations(app.store.getState())) await nextFrame();
    await nextFrame();
    await app.settled();
    await nextFrame();
  });

/** The app's navigators without their looks. Screens stay when others cover them. */
function createNavigator(router: typeof TabRouter | typeof DrawerRouter | typeof StackRouter) {
  // Renders each route in the state, not just the focused one, so `ActiveSessionScreen` stays
  // mounted and goes on reacting after the app has moved to the summary.
  const Level = ({ children }: { children: ReactNode }) => {
    const { state, descriptors, NavigationContent } = useNavigationBuilder(
      router as never,
      {
        children,
      } as never,
    ) as any;
    return (
      <NavigationContent>
        {state.routes.map(({ key }: { key: string }) => (
          <Fragment key={key}>{descriptors[key].render()}</Fragment>
        ))}
      </NavigationContent>
    );
  };
  return createNavigatorFactory(Level)() as any;
}
const Drawer = createNavigator(DrawerRouter);
const Tabs = createNavigator(TabRouter);
const Stack = createNavigator(StackRouter);
/**
 * Gives a component, because each stack is itself a screen of another navigator. `Empty` is read
 * when it renders, by which time it is defined.
 */
const stackOf = (...names: string[]) =>
  function EmptyScreens() {
    return (
      <Stack.Navigator>
        {names.map((name) => (
          <Stack.Screen key={name} name={name} component={Empty} />
        ))}
      </Stack.Navigator>
    );
  };
const Empty = () => null;
/**
 * The summary is in both stacks, so going back from it depends on which one it was opened in.
 */
const MapStack = stackOf('PublicChargingDrawer', 'SessionSummary');
const HistoryStack = stackOf('ChargingHistory', 'SessionSummary');
const HomeTabs = () => (
  <Tabs.Navigator>
    <Tabs.Screen name="PublicChargingStack" component={MapStack} />
    <Tabs.Screen name="ActiveSessionStack" component={ActiveSessionScreen} />
  </Tabs.Navigator>
);

function openCharge() {
  const navigation = createNavigationContainerRef<AppParamList>();
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Drawer.Navigator>
          <Drawer.Screen name="HomeTabs" component={HomeTabs} />
          <Drawer.Screen name="ChargingHistoryStack" component={HistoryStack} />
        </Drawer.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // The charge is opened from the tabs, as the first tab is the map.
  act(() => navigation.navigate('HomeTabs', { screen: 'ActiveSessionStack' }));
  return navigation;
}

test('a charge that still runs when the driver comes back is not taken for over', async () => {
  const navigation = openCharge();
  await settle();
  // Drops the requests made while opening, so the session found below was asked for after the
  // return.
  app.takeAsked();
  act(() => {
    window.device.background();
    window.device.foreground();
  });
  await settle();
  expect(app.takeAsked()).toContain('sessions.getSessionBySessionId');
  expect(navigation.getCurrentRoute()?.name).toBe('ActiveSessionStack');
});

// A member's summary lies above his charging history, so he goes back twice to reach the map. A
// guest's lies directly above the map. Neither way passes `ActiveSessionStack`.
test.each([
  ['a member', false, { shouldNavigateToMap: true }, ['ChargingHistory', 'PublicChargingDrawer']],
  ['a guest', true, {}, ['PublicChargingDrawer']],
])(
  'the back button leads %s from the summary to the map, not to the charge that is over',
  async (_, isGuest, params, wayBack) => {
    // Has to come before the screen opens, so that it finds the charge over and moves on to the
    // summary by itself.
    app.control.session({ email: 'full', do: 'waitForLock' });
    const { id } = app.control.state({ path: 'sessions.0' }) as { id: number };
    app.store.dispatch(setIsAdHoc(isGuest));
    const navigation = openCharge();
    await settle();
    expect(navigation.getCurrentRoute()?.name).toBe('SessionSummary');
    expect(navigation.getCurrentRoute()?.params).toEqual({ sessionId: id, ...params });
    // One step back for each name, in this order.
    for (const name of wayBack) {
      act(() => navigation.goBack());
      expect(navigation.getCurrentRoute()?.name).toBe(name);
    }
  },
);
