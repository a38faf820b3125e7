/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ProfileEndpoints } from '@/backend/profile';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStore } from '@/core/store/startStore';
import '@/translations';

import { VerifyProfileAlert } from './VerifyProfileAlert';

const { Navigator, Screen } = createNativeStackNavigator();
const navigation = createNavigationContainerRef<AppParamList>();
const Page = () => null;

let app: Awaited<ReturnType<typeof startStore>>;
beforeEach(async () => {
  app = await startStore();
});
afterEach(async () => {
  // The tree goes before the store stops, so that nothing rendered still listens to it.
  cleanup();
  await app.stop();
});

/**
 * Changes the cached profile directly, without a request. It has no effect until a profile is in
 * the cache, so the alert has to be rendered and loaded first.
 */
const verify = (type: 'email' | 'phone') =>
  app.store.dispatch(
    ProfileEndpoints.util.updateQueryData('getProfile', undefined, (profile) => {
      profile[`${type}_verified_at`] = '1';
    }),
  );

test('the alert leads to what is not verified yet, and goes with it', async () => {
  await app.signIn('unverified');
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <VerifyProfileAlert />
        <Navigator screenOptions={{ headerShown: false }}>
          <Screen name="PublicCharging" component={Page} />
          <Screen name="ProfileVerify" component={Page} />
        </Navigator>
      </NavigationContainer>
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('button'));
  expect(navigation.getCurrentRoute()?.name).toBe('ProfileVerify');

  act(() => void verify('email'));
  // The alert stands beside the navigator, not within a screen, so it is still there after the
  // move to the other page. One proof of two doesn't remove it. The headers are hidden, so no back
  // button is counted.
  expect(screen.getAllByRole('button')).toHaveLength(1);
  act(() => void verify('phone'));
  await waitFor(() => expect(screen.queryAllByRole('button')).toHaveLength(0));
});
