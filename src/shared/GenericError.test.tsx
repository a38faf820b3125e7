/*
 * Draws the error view both within a real stack navigator and without one, and checks where its
 * buttons lead and which texts it shows.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import '@/translations';

import { GenericError } from './GenericError';

const Stack = createNativeStackNavigator();
const onRetry = jest.fn();
const onErrorNavigateHandler = jest.fn();
// The tests share both mocks, so calls from one must not count in the next.
beforeEach(() => jest.clearAllMocks());

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }));
/**
 * With "Start" already beneath "Failed", there is a screen to go back to from the first render.
 */
const showOnScreen = (props: ComponentProps<typeof GenericError>) =>
  render(
    <NavigationContainer initialState={{ routes: [{ name: 'Start' }, { name: 'Failed' }] }}>
      <Stack.Navigator>
        <Stack.Screen name="Start">{() => <Text>the screen before</Text>}</Stack.Screen>
        <Stack.Screen name="Failed">{() => <GenericError {...props} />}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
  );

test('the back button leads one screen back', () => {
  showOnScreen({});
  press('Go back');
  expect(screen.queryByText('Error')).toBeNull();
  expect(screen.getByText('the screen before')).toBeVisible();
});

test('the screen may lead elsewhere, and its actions get no press event', () => {
  // An empty message is still a message: it keeps the default text away, as only null or undefined
  // brings that in.
  showOnScreen({ onRetry, onErrorNavigateHandler, title: 'No receipt', message: '' });
  press('Retry');
  press('Go back');
  // One call each, with an empty list of arguments.
  expect([onRetry.mock.calls, onErrorNavigateHandler.mock.calls]).toEqual([[[]], [[]]]);
  expect(screen.getByText('No receipt')).toBeVisible();
  expect(screen.queryByText(/Something went wrong/)).toBeNull();
});

test('before there is a navigator, the view stands without a back button', () => {
  // `useNavigation` throws outside a navigator, so the back button must not even be mounted here.
  render(<GenericError onRetry={onRetry} showBackButton={false} />);
  expect(screen.getAllByRole('button')).toHaveLength(1);
});
