/*
 * Walks one row from closed to a picked time, with a real store and a real navigator around it.
 * Localization and settings are written into the API cache before the render, so the row finds
 * them there at once. The API state is reset after the test, as the store is created once for the
 * whole module.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { api } from '@/core/api';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { createStore } from '@/core/start/store';
import { getDateByString } from '@/shared/dates/dates';

import { TimePicker } from './TimePicker';

const store = createStore();
const Stack = createNativeStackNavigator();
const onChange = jest.fn();

afterEach(() => store.dispatch(api.util.resetApiState()));

test('the row shows the time as the operator writes it, and opens the picker', async () => {
  const { upsertQueryData } = SettingsEndpoints.util;
  await store.dispatch(upsertQueryData('getLocalization', undefined, {}));
  await store.dispatch(upsertQueryData('getSettings', undefined, {} as never));
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="StartChargingSession">
            {() => <TimePicker dateTime={new Date(2024, 0, 31, 19, 30)} onChange={onChange} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // A function, since the field comes and goes: each call searches the current tree. The query
  // gives null for a missing field, where a `get` would throw.
  const field = () => screen.UNSAFE_queryByProps({ type: 'time' });
  expect(field()).toBeNull();

  fireEvent.press(screen.getByRole('button', { name: 'Charge by time: 7:30 PM' }));
  // An emptied field holds no time and mustn't reach `onChange`. This has to come before the valid
  // change, because the mock remembers its calls.
  fireEvent(field()!, 'change', { target: { value: '' } });
  expect(onChange).not.toHaveBeenCalled();
  fireEvent(field()!, 'change', { target: { value: '06:15' } });
  expect(onChange).toHaveBeenCalledWith(getDateByString('06:15'));
});
