/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { TopUpCacheKeys, useCreateTopUpPurchaseMutation } from '@/backend/wallet';
import { startStoreForEach } from '@/core/start/startStore';
import { Button, ToastContainer } from '@/design_system/components';

import { useSuccessfulTopUpAlert } from './useSuccessfulTopUpAlert';

const { Navigator, Screen } = createNativeStackNavigator();
const navigation = createNavigationContainerRef<{ Start: undefined; TopUp: undefined }>();

const Start = () => {
  useSuccessfulTopUpAlert();
  return null;
};
const TopUp = () => {
  const [buy] = useCreateTopUpPurchaseMutation({ fixedCacheKey: TopUpCacheKeys.TopUpPurchase });
  const payload = { paymentMethodId: 41, enableAutoTopUp: false };
  return <Button onPress={() => void buy({ topUpId: 5, payload })}>Buy</Button>;
};

const app = startStoreForEach();
beforeEach(() => app.signIn('full'));

test('a top-up is announced once, on the way back', async () => {
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Navigator>
          <Screen name="Start" component={Start} />
          <Screen name="TopUp" component={TopUp} />
        </Navigator>
      </NavigationContainer>
      <ToastContainer />
    </Provider>,
  );
  act(() => navigation.navigate('TopUp'));
  fireEvent.press(screen.getByText('Buy'));
  await waitFor(() => expect(app.takeAsked()).toContain('topUps.createTopUpPurchase'));
  await act(async () => void (await app.settled()));
  const message = 'You have topped up 12.00 EUR';
  expect(screen.queryByText(message)).toBeNull();

  act(() => navigation.goBack());
  expect(await screen.findByText(message)).toBeTruthy();
  const taps = window.device.calls().filter(({ name }) => name === 'haptics.impact');
  expect(taps).toHaveLength(1);
});
