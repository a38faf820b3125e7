/*
 * Checks the accordion by what a user sees: presses, a change of selection, a header of its own
 * and none at all. The helpers render one section inside a real navigator and judge it by whether
 * its text is visible. Fake timers are set before each test.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';

import { Accordion } from './Accordion';

const Stack = createNativeStackNavigator();

/**
 * The props come after the default title, so a test can replace it, even with undefined.
 */
const section = (props: ComponentProps<typeof Accordion>) => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="Help">
        {() => (
          <Accordion title="How?" {...props}>
            <Text>So.</Text>
          </Accordion>
        )}
      </Stack.Screen>
    </Stack.Navigator>
  </NavigationContainer>
);

const show = (props: ComponentProps<typeof Accordion>) => {
  render(section(props));
  act(() => jest.runOnlyPendingTimers());
};
const press = () => fireEvent.press(screen.getByRole('button', { name: 'How?' }));
/**
 * Content that is mounted but hidden counts as closed.
 */
const isOpen = () => !!screen.queryByText('So.', { includeHiddenElements: false });

beforeEach(() => jest.useFakeTimers());

test('each press turns the section, however quickly they follow', () => {
  show({});
  expect(isOpen()).toBe(false);
  press();
  expect(isOpen()).toBe(true);
  // From open, three presses give closed, open, closed. No timers run in between, so each press
  // must count without waiting for an animation.
  press();
  press();
  press();
  expect(isOpen()).toBe(false);
});

test('a selected section is open at first sight and closes when another is selected', () => {
  // Rendered without `show`, which would run timers first: the section has to be open at once.
  render(section({ isSelected: true }));
  expect(isOpen()).toBe(true);
  screen.rerender(section({ isSelected: false }));
  expect(isOpen()).toBe(false);
  // A section that isn't selected can still be opened by hand.
  press();
  expect(isOpen()).toBe(true);
});

test('a header of its own gets what turns the section', () => {
  show({
    title: undefined,
    renderCustomHeader: ({ onPress }) => <Text onPress={onPress}>Why?</Text>,
  });
  fireEvent.press(screen.getByText('Why?'));
  expect(isOpen()).toBe(true);
});

test('a section without a header shows nothing', () => {
  show({ title: '' });
  // Hidden elements are included here, so the text must be missing altogether, not just folded
  // away.
  expect(screen.queryByText('So.', { includeHiddenElements: true })).toBeNull();
});
