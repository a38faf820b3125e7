/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  selectShouldShowPostSignUpFlow,
  setShouldShowPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { PaymentsStackComponent } from './PaymentsStack';

const app = startStoreForEach();

/**
 * Reads the store anew on each call, so the last expectation sees the state after the press.
 */
const isSettingUp = () => selectShouldShowPostSignUpFlow(app.store.getState());

// The last value says whether the skip text is expected for that account. Either way out must end
// the set-up.
test.each([
  ['nocard', 'Skip for now and complete later', true],
  ['nocard', 'Go back', true],
  ['full', 'Go back', false],
])('as a step of the set-up, %s leaves it by "%s"', async (account, way, canSkip) => {
  await app.signIn(account);
  // Set before rendering, so the stack starts with the set-up header.
  app.store.dispatch(setShouldShowPostSignUpFlow(true));
  render(
    <Provider store={app.store}>
      <NavigationContainer>
        <PaymentsStackComponent />
      </NavigationContainer>
    </Provider>,
  );
  // Loading goes on after the first render and updates components, so it has to settle inside act.
  await act(async () => void (await app.settled()));
  await screen.findByRole('button', { name: 'Add' });
  // A missing text is null and becomes false, so one line checks presence and absence alike.
  await waitFor(() => expect(!!screen.queryByText(/Skip for now/)).toBe(canSkip));

  fireEvent.press(screen.getByRole('button', { name: way }));
  expect(isSettingUp()).toBe(false);
});
