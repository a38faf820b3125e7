/*
 * Runs the hook on the first screen of a real two-screen native stack under fake timers and counts
 * its focus and blur reports. The counts add up over the whole test, so each step builds on the
 * ones before it.
 */
import { NavigationContainer, createNavigationContainerRef } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';

import { useScreenFocusEffect } from './useScreenFocusEffect';

const onFocus = jest.fn();
const onBlur = jest.fn();

const navigation = createNavigationContainerRef<{ First: undefined; Second: undefined }>();
const Stack = createNativeStackNavigator();

const First = () => {
  useScreenFocusEffect({ onFocus, onBlur, focusDelay: 100 });
  return null;
};

const calls = () => [onFocus.mock.calls.length, onBlur.mock.calls.length];
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('a screen hears of each time that it is shown and covered', () => {
  jest.useFakeTimers();
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator>
        <Stack.Screen name="First" component={First} />
        <Stack.Screen name="Second">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(calls()).toEqual([0, 0]);
  // Focus is reported only when the 100 ms timer fires, so right after mounting both counts are
  // still 0.
  wait(100);
  expect(calls()).toEqual([1, 0]);

  act(() => navigation.navigate('Second'));
  expect(calls()).toEqual([1, 1]);

  act(() => navigation.goBack());
  // Half the delay passes before the screen is covered again. The cleanup clears the timer, so
  // focus stays at 1, while blur still rises to 2.
  wait(50);
  act(() => navigation.navigate('Second'));
  wait(100);
  expect(calls()).toEqual([1, 2]);

  act(() => navigation.goBack());
  wait(100);
  expect(calls()).toEqual([2, 2]);
});
