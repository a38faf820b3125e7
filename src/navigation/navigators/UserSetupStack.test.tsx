/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  selectShouldShowPostSignUpFlow,
  setShouldShowPostSignUpFlow,
  setStepsPostSignUpFlow,
  type SetUpStep,
} from '@/backend/user-setup/userSetupSlice';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { UserSetupNavigationComponent } from './UserSetupStack';

/**
 * Shared by the tests below: they sign in through it, and the rendered tree reads the same store
 * that the assertions read.
 */
const app = startStoreForEach();
const navigation = createNavigationContainerRef<AppParamList>();
/**
 * Reads the store afresh at each call, so it can be asked before and after a press.
 */
const isSettingUp = () => selectShouldShowPostSignUpFlow(app.store.getState());

/**
 * Steps and flag are in the store before the first render. With no steps there, the component
 * would fall back on SET_UP_STEPS and show a different flow.
 */
async function open(account: string, ...steps: SetUpStep[]) {
  await app.signIn(account);
  app.store.dispatch(setStepsPostSignUpFlow(steps));
  app.store.dispatch(setShouldShowPostSignUpFlow(true));
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <UserSetupNavigationComponent />
      </NavigationContainer>
    </Provider>,
  );
}

test('each step follows the one on show, also after the way back, and the last one ends it', async () => {
  await open('nocard', 'AddPartner', 'UserDetails', 'PaymentsStack');
  // The screen stays under the finger for a moment: a double press skips one step, not two.
  const skip = async () => {
    // Screens further down the stack may still be in the tree with a skip button of their own. The
    // last match belongs to the one on top.
    const button = (await screen.findAllByRole('button', { name: /^Skip for now/ })).at(-1)!;
    fireEvent.press(button);
    fireEvent.press(button);
  };
  // The ref gives the innermost route in focus, which is why the third step reads as
  // PaymentMethods and not as PaymentsStack.
  const where = () => navigation.getCurrentRoute()?.name;

  await skip();
  expect(where()).toBe('UserDetails');
  await skip();
  expect(where()).toBe('PaymentMethods');
  act(() => navigation.goBack());
  act(() => navigation.goBack());
  expect(where()).toBe('AddPartner');
  await skip();
  expect(where()).toBe('UserDetails');
  await skip();
  // After the way back the steps are counted again from AddPartner: two skips lead to the payment
  // step, which is still open, and the third ends the flow.
  expect(isSettingUp()).toBe(true);
  await skip();
  expect(isSettingUp()).toBe(false);
});

test.each([
  ['nocard', true],
  ['full', false],
])('its cross ends it; %s can skip the card: %s', async (account, canSkip) => {
  // With a single step there is no earlier screen to return to, so the Go back button has to end
  // the flow itself.
  await open(account, 'PaymentsStack');
  await screen.findByRole('button', { name: 'Add' });
  // Retried, because the skip text may come or go after the Add button is already there.
  await waitFor(() => expect(!!screen.queryByText(/Skip for now/)).toBe(canSkip));
  fireEvent.press(screen.getByRole('button', { name: 'Go back' }));
  expect(isSettingUp()).toBe(false);
});
