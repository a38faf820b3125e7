/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import { mobileSDK } from '@/core/backend-client';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStoreForEach } from '@/core/start/startStore';

import { PendingLoginScreen } from './PendingLoginLinkScreen';

/**
 * Two nested stacks, since the screen has targets in both: `HomeDrawer` lies in the outer one,
 * `Login` beside the screen in the inner one.
 */
const Root = createNativeStackNavigator<AppParamList>();
const Section = createNativeStackNavigator<AppParamList>();

const app = startStoreForEach();

/**
 * Mounts the screen with the code as its route parameter, as if the link had just been opened.
 */
async function openLink(loginCode: string) {
  render(
    <Provider store={app.store}>
      <NavigationContainer>
        <Root.Navigator initialRouteName="UserStack">
          <Root.Screen name="HomeDrawer">{() => <Text>Home</Text>}</Root.Screen>
          <Root.Screen name="UserStack">
            {() => (
              <Section.Navigator>
                <Section.Screen
                  name="PendingLoginLink"
                  component={PendingLoginScreen}
                  initialParams={{ loginCode }}
                />
                <Section.Screen name="Login">{() => <Text>Sign in</Text>}</Section.Screen>
              </Section.Navigator>
            )}
          </Root.Screen>
        </Root.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Read at once, without waiting, so the loading state has to be there before any outcome.
  screen.getByText('Logging in...');
}

test('a guest who opens the link of his mail is signed in and at home', async () => {
  // The screen itself opens home only for guests, so the flag has to be set before the link is
  // opened.
  app.store.dispatch(setIsAuthenticationSkipped(true));
  await mobileSDK.registration().createLoginLink({ email: 'link@demo.test' });
  // The code is the last part of the link's path, and the link comes from the first mail in the
  // box.
  await openLink(app.control.mailbox()[0]!.link!.split('/').at(-1)!);
  await screen.findByText('Home');
  expect(app.store.getState().authentication.isAuthenticated).toBe(true);
});

// A guest can only skip and lands at home. Who isn't a guest can also go back to the login screen,
// and that is the button pressed here.
test.each([
  [true, 'Skip for now', 'Home'],
  [false, 'Back to Login', 'Sign in'],
])('an old link leaves a way on (guest: %s)', async (isGuest, button, target) => {
  app.store.dispatch(setIsAuthenticationSkipped(isGuest));
  // No mail has carried this code, so the login fails and the buttons replace the loader.
  await openLink('old');
  // Waits for the failure, as the buttons don't exist while the login runs.
  fireEvent.press(await screen.findByText(button));
  // Lets pending work finish, because the next line looks only once.
  await act(() => app.settled());
  screen.getByText(target);
});
