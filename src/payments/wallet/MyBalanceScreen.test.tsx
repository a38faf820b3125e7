/** @jest-environment node */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';

import { startStoreForEach } from '@/core/start/startStore';
import '@/translations';

import { MyBalanceScreen } from './MyBalanceScreen';

/**
 * The name under which the history query appears among what the app has asked the backend; both
 * tests compare with it.
 */
const HISTORY = 'payment.getProfileBalanceHistory';
const Stack = createNativeStackNavigator();
const app = startStoreForEach();

beforeEach(() => app.signIn('history'));

const open = () =>
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="MyBalance" component={MyBalanceScreen} />
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper: app.Frame },
  );

test('opening the screen reads the history once, also when it counts as shown only later', async () => {
  // The three left real let pending work settle while ordinary timers stand still, until the test
  // moves them on by 100 ms.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  open();
  await act(async () => void (await app.settled()));
  await act(() => jest.advanceTimersByTimeAsync(100));
  jest.useRealTimers();
  // The screen asks for other things too, so the history is picked out before counting.
  expect(app.takeAsked().filter((asked) => asked === HISTORY)).toHaveLength(1);
});

// Browsers know no such gesture: no journey can try it.
test('a pull reads the history anew, from its first page', async () => {
  open();
  // Looked up anew at each call, as the props change with every render.
  const list = () => screen.UNSAFE_getByType(FlatList);
  // Rows from before stay on show during a read, so the count alone would not prove that it has
  // ended.
  const showsRows = (count: number) =>
    waitFor(() => {
      expect(list().props.data).toHaveLength(count);
      expect(list().props.refreshing).toBe(false);
    });
  await showsRows(10);
  fireEvent(list(), 'endReached');

  // The first round pulls with two pages loaded (20 rows), where the screen goes back to page 1;
  // the second pulls on page 1 (10 rows), where it refetches.
  for (const rows of [20, 10]) {
    await showsRows(rows);
    app.takeAsked();
    fireEvent(list(), 'refresh');
    await showsRows(10);
    expect(app.takeAsked()).toEqual([HISTORY]);
  }
});
