/*
 * Counts how often a screen's query runs while a real navigator opens, covers, uncovers and closes
 * it. The query is added to the app's own api with a mock as its source, so the calls of that mock
 * are the reads.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { setTimeout as wait } from 'node:timers/promises';
import { Provider } from 'react-redux';

import { api } from '@/core/api';
import { stopStore } from '@/core/start/startStore';
import { createStore } from '@/core/start/store';

import { ScreenContainerView } from './ScreenContainerView';

const answer = jest.fn(() => ({ data: 'an answer at once' }));
const { useGetNewsQuery } = api.injectEndpoints({
  endpoints: (build) => ({ getNews: build.query<string, void>({ queryFn: answer }) }),
});

const navigation = createNavigationContainerRef<Record<'Menu' | 'News' | 'Top', undefined>>();
const Stack = createNativeStackNavigator();

/**
 * Two things can start a read here: the query hook when the screen mounts, and the refetch given
 * to the frame. Opening the screen must still count as one.
 */
const News = () => {
  const { refetch } = useGetNewsQuery();
  return <ScreenContainerView refresh={refetch} />;
};

test('each visit of a screen reads once, be it new, opened again or uncovered', async () => {
  const store = createStore();
  const { unmount } = render(
    <Provider store={store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name="Menu">{() => null}</Stack.Screen>
          <Stack.Screen name="News" component={News} />
          <Stack.Screen name="Top">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  // Running totals after each move: opening reads once, covering adds nothing, uncovering makes 2,
  // leaving adds nothing, and opening anew makes 3.
  const reads: number[] = [];
  for (const move of [
    () => navigation.navigate('News'),
    () => navigation.navigate('Top'),
    () => navigation.goBack(),
    () => navigation.goBack(),
    () => navigation.navigate('News'),
  ]) {
    // Real time passes inside act, so the move and the read it sets off are done before the count.
    await act(async () => {
      move();
      await wait(20);
    });
    reads.push(answer.mock.calls.length);
  }
  expect(reads).toEqual([1, 1, 2, 2, 3]);
  unmount();
  await stopStore(store);
});
