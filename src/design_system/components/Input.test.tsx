/*
 * Checks what the field hands to the native text input and what it shows on focus, on an error and
 * for a password.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { DEFAULT_THEME } from '@/design_system/theme';

import { Input } from './Input';

/**
 * Looks the field up anew each time, so props read after a press or a rerender are the current
 * ones.
 */
const field = () => screen.getByTestId('field');

// No value leaves the choice to the platform; the last row shows that the caller's own value wins
// over the one for e-mail.
test.each([
  [{}, undefined],
  [{ keyboardType: 'email-address' }, 'none'],
  [{ secureTextEntry: true }, 'none'],
  [{ keyboardType: 'email-address', autoCapitalize: 'words' }, 'words'],
] as const)('%j capitalises %s', (props, autoCapitalize) => {
  render(<Input testID="field" {...props} />);
  expect(field().props.autoCapitalize).toBe(autoCapitalize);
});

test('the focus shows, is passed on, and is left out by a disabled field', () => {
  const onFocus = jest.fn();
  render(<Input testID="field" onFocus={onFocus} />);
  fireEvent(field(), 'focus');
  expect(field()).toHaveStyle({ backgroundColor: DEFAULT_THEME.color2 });
  expect(onFocus).toHaveBeenCalledTimes(1);

  // No blur is sent, so the field still counts as focused and it is `disabled` that takes the look
  // away.
  screen.rerender(<Input testID="field" onFocus={onFocus} disabled />);
  expect(field()).toHaveStyle({ backgroundColor: DEFAULT_THEME.color1 });
});

test('the text of a password field is hidden until its switch is pressed', () => {
  render(<Input testID="field" label="Password" secureTextEntry />);
  expect(field().props.secureTextEntry).toBe(true);
  fireEvent.press(screen.getByRole('switch', { name: 'Password', checked: false }));
  expect(field().props.secureTextEntry).toBe(false);
});

test.each([
  [{ error: true, errorMessage: 'Too short' }, true],
  [{ errorMessage: 'Too short' }, false],
])('%j shows the message: %s', (props, isShown) => {
  render(<Input testID="field" {...props} />);
  expect(!!screen.queryByText('Too short')).toBe(isShown);
});
