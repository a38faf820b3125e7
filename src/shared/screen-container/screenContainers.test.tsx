/*
 * Checks what the two screen frames show while loading, after a failure and without a connection,
 * and how they announce that the connection is back. Each test renders a frame inside a real
 * navigator, then switches the connection by dispatching to the store. That store is shared by all
 * the tests, so each must leave it online. Time is faked, which lets the toasts run out without
 * waiting.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';

import { offline, online } from '@/core/app-state/offlineSlice';
import { createStore } from '@/core/start/store';
import { ToastContainer } from '@/design_system/components';

import { ScreenContainerScrollView } from './ScreenContainerScrollView';
import { ScreenContainerView } from './ScreenContainerView';
import type { ScreenFrameProps } from './useScreenFrame';

const store = createStore();
const Stack = createNativeStackNavigator();

/**
 * ToastContainer stands beside the navigation, as toasts are shown outside the frames.
 */
const show = (Frame: typeof ScreenContainerView, props: ScreenFrameProps = {}) =>
  render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Help">
            {() => (
              <Frame testID="frame" {...props}>
                <Text>content</Text>
              </Frame>
            )}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
      <ToastContainer />
    </Provider>,
  );

/**
 * The void keeps the action from being returned to act, which would otherwise receive the result
 * of the dispatch.
 */
const dispatch = (action: Parameters<typeof store.dispatch>[0]) =>
  act(() => void store.dispatch(action));

beforeEach(() => jest.useFakeTimers());
// Without this the next test would start offline, as the rows of the table below end that way.
afterEach(() => dispatch(online()));

const failed = { show: true, title: 'Out of order' };

describe.each([
  ['scrolling', ScreenContainerScrollView as typeof ScreenContainerView],
  ['standing', ScreenContainerView],
])('the %s frame', (_kind, Frame) => {
  // Loading wins over an error, and an error with show set to false counts as none. Among the
  // loading rows, only the one with the type 'Help' shows the alert as well.
  test.each<[ScreenFrameProps, string[]]>([
    [{}, ['content', 'alert']],
    [{ errorComponent: { ...failed, show: false } }, ['content', 'alert']],
    [{ errorComponent: failed }, ['error', 'alert']],
    [{ errorComponent: failed, showLoading: true, skeletonLoaderType: 'Help' }, ['wait', 'alert']],
    [{ errorComponent: failed, showLoading: true }, ['wait']],
    [{ showLoading: true, skeletonLoaderType: 'Login' }, ['wait']],
  ])('with %j shows %j while there is no connection', (props, shown) => {
    dispatch(offline());
    show(Frame, props);
    // The order of the keys matters: the names of what was found are compared with the row as a
    // list. A missing text gives null and no progress bar gives 0, so both drop out.
    const views = {
      content: screen.queryByText('content'),
      error: screen.queryByText('Out of order'),
      wait: screen.UNSAFE_queryAllByProps({ accessibilityRole: 'progressbar' }).length,
      alert: screen.queryByText('Connection error'),
    };
    expect(Object.keys(views).filter((name) => views[name as keyof typeof views])).toEqual(shown);
  });

  // The first check comes before any change, so a frame that starts online must show no alert. The
  // frame's own offlineMessage appears while the connection is gone.
  test('tells of a lost connection, and of its return once', () => {
    show(Frame, { offlineMessage: 'The map needs a connection' });
    expect(screen.queryByText('Connection error')).toBeNull();

    dispatch(offline());
    screen.getByText('The map needs a connection');
    dispatch(online());
    expect(screen.queryByText('Connection error')).toBeNull();
    screen.getByText('Connection restored!');

    act(() => jest.advanceTimersByTime(5000));
    expect(screen.queryByText('Connection restored!')).toBeNull();
  });
});

// Both trees hang on the same store and see the same return. The flag that useReconnectionToast
// keeps for the whole module lets the first frame announce it and holds back the second.
test('the return is announced once, however many screens are open', () => {
  show(ScreenContainerView);
  show(ScreenContainerView);
  dispatch(offline());
  dispatch(online());
  expect(screen.queryAllByText('Connection restored!')).toHaveLength(1);

  act(() => jest.advanceTimersByTime(2500));
  expect(screen.queryByText('Connection restored!')).toBeNull();
});

// There is no handler for a retry here, so the view offers only the way back, and one press must
// call its handler once.
test('without a way to retry the error view leads back', () => {
  const onErrorNavigateHandler = jest.fn();
  show(ScreenContainerView, { errorComponent: { ...failed, onErrorNavigateHandler } });
  expect(screen.queryByText('Retry')).toBeNull();
  fireEvent.press(screen.getByText('Go back'));
  expect(onErrorNavigateHandler).toHaveBeenCalledTimes(1);
});
