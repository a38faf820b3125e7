/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import {
  selectShouldShowPostSignUpFlow,
  setShouldShowPostSignUpFlow,
  setStepsPostSignUpFlow,
} from '@/backend/user-setup/userSetupSlice';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { UserSetupNavigationComponent } from './UserSetupStack';

const app = startStoreForEach();

test('each step follows the one on show, also after the way back, and the last one ends it', async () => {
  const { dispatch, getState } = app.store;
  const navigation = createNavigationContainerRef<AppParamList>();
  const isSettingUp = () => selectShouldShowPostSignUpFlow(getState());
  await app.signIn('nocard');
  const { AddPartner, UserDetails, PaymentsStack } = ScreenName;
  dispatch(setStepsPostSignUpFlow([AddPartner, UserDetails, PaymentsStack]));
  dispatch(setShouldShowPostSignUpFlow(true));
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <UserSetupNavigationComponent />
      </NavigationContainer>
    </Provider>,
  );
  // The screen stays under the finger for a moment: a double press skips one step, not two.
  const skip = async () => {
    const button = (await screen.findAllByRole('button', { name: /^Skip for now/ })).at(-1)!;
    fireEvent.press(button);
    fireEvent.press(button);
  };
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
  expect(isSettingUp()).toBe(true);
  await skip();
  expect(isSettingUp()).toBe(false);
});
