/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { startStore } from '@/core/start/startStore';
import '@/translations';

import { SelectSessionPaymentMethodContainer } from './PaymentSessionMethodsScreen';

/** The screen that has asked for the choice lies below it. */
const routes = [{ name: 'Start', key: 'start' }, { name: 'Choice' }];
const Stack = createNativeStackNavigator();
/**
 * What the choice screen sets as params on Start. They are undefined until a choice has been sent
 * there.
 */
type OwnChoice = { paymentId?: number } | undefined;

/**
 * Shared by the tests. Each has to call open first, which assigns it; afterEach then stops that
 * same store.
 */
let app: Awaited<ReturnType<typeof startStore>>;
afterEach(async () => {
  // The tree goes before the store stops, so that no mounted component still listens to it.
  cleanup();
  await app.stop();
});

async function open(
  country: string,
  props: ComponentProps<typeof SelectSessionPaymentMethodContainer>,
) {
  // The country is set before the store starts, so that it is already in place for whatever reads
  // it at the start.
  OperatorStorage.setOperatorCountry(country);
  app = await startStore();
  await app.signIn('full');
  // Ties the second method to an EVSE other than e1. That is why 'mastercard **** 4444' is missing
  // for e1, but is there in the tests that name no EVSE.
  app.control.changeState({
    path: 'accounts.full.paymentMethods.1.eligibleAssets',
    value: ['another EVSE'],
  });
  // Both routes are in the initial state, so the choice is on top and goBack has Start to return
  // to.
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen name="Start">
            {({ route }) => <Text>Start with {(route.params as OwnChoice)?.paymentId}</Text>}
          </Stack.Screen>
          <Stack.Screen name="Choice">
            {() => <SelectSessionPaymentMethodContainer {...props} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Lets the store settle inside act, so that the updates it causes are rendered before the test
  // goes on.
  await act(async () => void (await app.settled()));
}

/**
 * Gives the titles in the order in which they are rendered. The first no-break space of each
 * becomes a plain one, so that expectations can be typed as usual.
 */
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
  // The store tells of its answers frame by frame: the cards can be there before what forbids them.
  await waitFor(() => {
    const chosen = screen.getByRole('radio', { checked: true });
    expect(chosen).toHaveTextContent('Balance 10.00 EUR');
  });
});

test('a choice for the next charge is kept, and leads back', async () => {
  await open('NL', {});
  const chosen = await screen.findByRole('radio', { checked: true });
  expect(chosen).toHaveTextContent('visa **** 4242');
  fireEvent.press(screen.getByText('mastercard **** 4444'));
  expect(app.store.getState().payment.paymentSessionMethod).toEqual({ paymentId: 77 });
  // The other card has gone from the tree, which shows that goBack has closed the choice.
  expect(screen.queryByText('mastercard **** 4444')).toBeNull();
});

test('a choice for something else goes to the screen that it is for, and nowhere else', async () => {
  await open('NL', { type: 'tag', screenKey: 'start', paymentId: 41 });
  // Kept by reference: toBe below would fail even if an equal object had been stored in its place.
  const { paymentSessionMethod } = app.store.getState().payment;
  fireEvent.press(await screen.findByText('mastercard **** 4444'));
  // Start prints the paymentId from its own params, so 77 proves that the choice reached the route
  // with the key 'start'.
  expect(await screen.findByText('Start with 77')).toBeTruthy();
  expect(app.store.getState().payment.paymentSessionMethod).toBe(paymentSessionMethod);
});
