/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { setIsAlreadyAuthenticated } from '@/core/authentication/authenticationSlice';
import { Storage } from '@/core/storage';
import { startStore } from '@/core/store/startStore';

import { useEmbeddedWebApp } from '.';

const { Navigator, Screen } = createNativeStackNavigator();
const navigation = createNavigationContainerRef();

let app: Awaited<ReturnType<typeof startStore>>;
let webApps: ReturnType<typeof useEmbeddedWebApp>;

const Page = () => null;
const MapDrawer = () => (
  <Navigator>
    <Screen name="PublicCharging" component={Page} />
    <Screen name="EmbeddedWebApp" component={Page} />
    <Screen name="EmbeddedWebAppError" component={Page} />
  </Navigator>
);
const MapStack = () => (
  <Navigator>
    <Screen name="PublicChargingDrawer" component={MapDrawer} />
  </Navigator>
);
const Tabs = () => (
  <Navigator>
    <Screen name="PublicChargingStack" component={MapStack} />
  </Navigator>
);
function Main() {
  webApps = useEmbeddedWebApp();
  return (
    <Navigator>
      <Screen name="HomeTabs" component={Tabs} />
      <Screen name="Favorites" component={Page} />
    </Navigator>
  );
}

beforeEach(async () => {
  Storage.clearAllKeys();
  app = await startStore();
});
afterEach(async () => {
  cleanup();
  await app.stop();
});

async function open(group?: number) {
  await app.signIn('full');
  app.control.changeState({ path: 'accounts.full.profile.userGroupIds', value: [group] });
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Main />
      </NavigationContainer>
    </Provider>,
  );
}

test("the operator's page greets members after a login, wherever they are by then", async () => {
  await open(7);
  await waitFor(() => expect(webApps.shouldTrigger('login')).toBe(true));
  act(() => navigation.navigate('Favorites' as never));
  await act(() => webApps.trigger('login'));

  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'EmbeddedWebApp',
    params: { source: expect.stringContaining('Welcome to Veldhaven'), isHtml: true },
  });
  act(() => void app.store.dispatch(setIsAlreadyAuthenticated(true)));
  expect(webApps.shouldTrigger('login')).toBe(false);
});
