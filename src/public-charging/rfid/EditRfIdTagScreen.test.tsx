/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import {
  fireEvent,
  render,
  screen,
  waitForElementToBeRemoved,
} from '@testing-library/react-native';

import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { EditRfIdTagScreen } from './EditRfIdTagScreen';

const routes = [{ name: 'RfId' }, { name: 'EditRfIdTag', params: { id: 1 } }];
const Stack = createNativeStackNavigator();
const app = startStoreForEach();

test.each([
  ['default', '4242', 'default'],
  [90, 'Works', 90],
  // The driver has removed it since.
  [99, '4242', 41],
])('of a card paid by %s he reads %s, and a new name goes with %s', async (id, shown, sent) => {
  const { control, signIn, Frame } = app;
  control.changeState({ path: 'accounts.full.tags.0.payment_method', value: id });
  await signIn('full');
  render(
    <NavigationContainer initialState={{ routes }}>
      <Stack.Navigator>
        <Stack.Screen name="RfId">{() => null}</Stack.Screen>
        <Stack.Screen name="EditRfIdTag" component={EditRfIdTagScreen as never} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: Frame },
  );
  await screen.findByText(new RegExp(shown));
  fireEvent.changeText(screen.getByLabelText(/Tag Name/), 'Keys');
  fireEvent.press(screen.getByText('Save'));
  await waitForElementToBeRemoved(() => screen.queryByLabelText(/Tag Name/));
  const { args } = control.log().find(({ operation }) => operation === 'rfid.updateProfileRfid')!;
  expect(args).toEqual([
    '1',
    { name: 'Keys', status: 'active', vehicle_type: 'private_car', payment_method: sent },
  ]);
});
