/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { TopUpEndpoints } from '@/backend/wallet';
import { startStoreForEach } from '@/core/start/startStore';
import { Button } from '@/design_system/components';
import type { TopUpPackageSchema } from '@/platform/backend-client';
import '@/translations';

import { useTopUpPurchase } from './useTopUpPurchase';

const { Navigator, Screen } = createNativeStackNavigator();
const wanted = { id: 5, price: 10 } as TopUpPackageSchema;

const Shop = () => {
  const { buy, automate } = useTopUpPurchase({ onAnswered: () => {}, onDone: () => {} });
  const buttons = {
    'by hand': () => buy(wanted, 41),
    'with a low balance': () => automate(wanted, 41, true),
    'with enough': () => automate(wanted, 41, false),
  };
  return Object.entries(buttons).map(([name, press]) => (
    <Button key={name} onPress={() => void press()}>
      {name}
    </Button>
  ));
};

const app = startStoreForEach();
beforeEach(() => app.signIn('full'));

test.each([
  ['by hand', 'createTopUpPurchase', ['5', { paymentMethodId: 41, enableAutoTopUp: false }]],
  [
    'with a low balance',
    'createTopUpPurchase',
    ['5', { paymentMethodId: 41, enableAutoTopUp: true }],
  ],
  ['with enough', 'createTopUpAutoTopUp', ['5']],
])('a top-up %s asks for %s', async (name, operation, args) => {
  openShop();
  fireEvent.press(screen.getByText(name));
  await waitFor(() => expect(writes()).toHaveLength(1));
  expect(writes()[0]).toMatchObject({ operation: `topUps.${operation}`, args });
});

test('a purchase by hand that shows late is not made again, but becomes automatic', async () => {
  await app.store.dispatch(TopUpEndpoints.endpoints.getTopUpPackages.initiate());
  const answers = [{ carriedOut: true, status: 504 }];
  app.control.answers({ operation: 'topUps.createTopUpPurchase', answers });
  const operation = 'payment.getProfileBalanceHistory';
  app.control.answers({ operation, answers: [{}, { body: { data: [], lastPage: 1 } }] });
  openShop();
  fireEvent.press(screen.getByText('by hand'));
  await waitFor(() => expect(reads()).toHaveLength(2));
  fireEvent.press(screen.getByText('with a low balance'));
  await waitFor(() => expect(writes()).toHaveLength(2));
  expect(writes()[1]).toMatchObject({ operation: 'topUps.createTopUpAutoTopUp', args: ['5'] });
});

function openShop() {
  render(
    <NavigationContainer>
      <Navigator>
        <Screen name="Shop" component={Shop} />
      </Navigator>
    </NavigationContainer>,
    { wrapper: app.Frame },
  );
}
const callsOf = (name: string) =>
  app.control.log().filter(({ operation }) => operation.includes(name));
const writes = () => callsOf('createTopUp');
const reads = () => callsOf('getProfileBalanceHistory');
