/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { MyBalanceScreen } from './MyBalanceScreen';

const Stack = createNativeStackNavigator();
const app = startStoreForEach();

// Browsers know no such gesture: no journey can try it.
test('a pull reads the history anew, from its first page', async () => {
  await app.signIn('history');
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="MyBalance" component={MyBalanceScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: app.Frame },
  );
  const list = () => screen.UNSAFE_getByType(FlatList);
  const showsRows = (count: number) =>
    waitFor(() => {
      expect(list().props.data).toHaveLength(count);
      expect(list().props.refreshing).toBe(false);
    });
  await showsRows(10);
  fireEvent(list(), 'endReached');

  for (const rows of [20, 10]) {
    await showsRows(rows);
    app.takeAsked();
    fireEvent(list(), 'refresh');
    await showsRows(10);
    expect(app.takeAsked()).toEqual(['payment.getProfileBalanceHistory']);
  }
});
