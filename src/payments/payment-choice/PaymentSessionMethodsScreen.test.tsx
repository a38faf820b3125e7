/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Provider } from 'react-redux';

import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { startStore } from '@/core/start/startStore';
import '@/translations';

import { SelectSessionPaymentMethodContainer } from './PaymentSessionMethodsScreen';

const Stack = createNativeStackNavigator();

let app: Awaited<ReturnType<typeof startStore>>;
afterEach(async () => {
  cleanup();
  await app.stop();
});

async function open(
  country: string,
  props: ComponentProps<typeof SelectSessionPaymentMethodContainer>,
) {
  OperatorStorage.setOperatorCountry(country);
  app = await startStore();
  await app.signIn('full');
  app.control.changeState({
    path: 'accounts.full.paymentMethods.1.eligibleAssets',
    value: ['another EVSE'],
  });
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ routes: [{ name: 'Start' }, { name: 'Choice' }] }}>
        <Stack.Navigator>
          <Stack.Screen name="Start">{() => null}</Stack.Screen>
          <Stack.Screen name="Choice">
            {() => <SelectSessionPaymentMethodContainer {...props} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => void (await app.settled()));
}

const shown = () =>
  screen
    .queryAllByText(/\*\*\*\*|Works|Balance/)
    .map(({ props }) => props.children.replace('\u00a0', ' '));

test.each([
  ['NL', { evseId: 'e1' }, ['visa **** 4242', 'Veldhaven Works', 'Balance 10.00 EUR']],
  ['US', { evseId: 'e1' }, ['Veldhaven Works', 'Balance 10.00 EUR']],
  ['NL', { isCrossOperator: true }, ['visa **** 4242', 'mastercard **** 4444']],
])('%s, %j: the driver chooses among %j', async (country, props, expected) => {
  await open(country, props);
  await waitFor(() => expect(shown()).toEqual(expected));
});

test('the balance pays where cards may not, also in place of the default card', async () => {
  await open('US', {});
  const chosen = await screen.findByRole('radio', { checked: true });
  expect(chosen).toHaveTextContent('Balance 10.00 EUR');
});

test.each([
  ['session', { paymentSessionMethod: { paymentId: 77 }, rfIdPaymentMethod: {} }],
  ['rfid', { paymentSessionMethod: { isBalance: false }, rfIdPaymentMethod: { paymentId: 77 } }],
] as const)('a choice for the next %s is kept, and leads back', async (type, expected) => {
  await open('NL', { type, skipBalance: true });
  const chosen = await screen.findByRole('radio', { checked: true });
  expect(chosen).toHaveTextContent('visa **** 4242');
  fireEvent.press(screen.getByText('mastercard **** 4444'));
  expect(app.store.getState().payment).toEqual(expect.objectContaining(expected));
  expect(screen.queryByText('mastercard **** 4444')).toBeNull();
});
