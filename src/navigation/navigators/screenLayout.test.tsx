/*
 * Checks that a screen which throws while it is drawn is replaced by a message with ways out of
 * it. Summary throws whenever its sessionId equals brokenId, so a test breaks or mends it by
 * setting that variable. Each test begins on the broken summary of session 1, with ChargingHistory
 * below it in the stack.
 */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import type { AppParamList, AppScreenProps } from '@/core/navigation/AppScreenProps';
import '@/translations';

import { screenLayout } from './screenLayout';

const Stack = createNativeStackNavigator<AppParamList>();
const navigation = createNavigationContainerRef<AppParamList>();
/**
 * Read at each render of Summary, so a change takes effect with the next try and not before.
 */
let brokenId: number;

const Summary = ({ route }: AppScreenProps<'SessionSummary'>) => {
  const { sessionId } = route.params;
  if (sessionId === brokenId) throw new TypeError("Cannot read properties of null (reading 'id')");
  return <Text>Charge {sessionId}</Text>;
};

beforeEach(() => {
  // React logs the errors that a boundary catches; the spy keeps these expected ones out of the
  // test output.
  jest.spyOn(console, 'error').mockImplementation();
  brokenId = 1;
  render(
    <NavigationContainer ref={navigation}>
      <Stack.Navigator screenLayout={screenLayout}>
        <Stack.Screen name="ChargingHistory">{() => <Text>All charges</Text>}</Stack.Screen>
        <Stack.Screen name="SessionSummary" component={Summary} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  // Session 1 equals brokenId, so this draws the fallback, and the next line makes sure of it
  // before a test goes on.
  act(() => navigation.navigate('SessionSummary', { sessionId: 1 }));
  screen.getByText('Something went wrong. Please try again');
});
afterEach(() => jest.restoreAllMocks());

test('a screen that can not be drawn leaves a way back', () => {
  fireEvent.press(screen.getByText('Go back'));
  screen.getByText('All charges');
  expect(screen.queryByText('Something went wrong. Please try again')).toBeNull();
});

test('it is drawn as soon as it can be', () => {
  // The first retry runs while brokenId is still 1, so the message comes back. With 0 no session
  // used here matches, and the second retry draws the charge.
  fireEvent.press(screen.getByText('Retry'));
  screen.getByText('Something went wrong. Please try again');
  brokenId = 0;
  fireEvent.press(screen.getByText('Retry'));
  screen.getByText(/Charge 1/);
});

test('what it shows next has nothing to do with it', () => {
  // The route name stays the same and only its params change. The fallback sees new params and
  // retries by itself, and since 2 is not brokenId the charge is drawn without a press.
  act(() => navigation.navigate('SessionSummary', { sessionId: 2 }));
  screen.getByText(/Charge 2/);
});
