/*
 * Presses, timers and re-renders drive the alert through its fold, and a spy on the accessibility
 * service catches what it announces. The timers are fake, so a test moves the clock of the
 * animation itself.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';

import { Alert } from './Alert';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a closed alert tells it once, folds away and stays away', () => {
  const onClose = jest.fn();
  const alert = (title: string) => <Alert dismissable title={title} onClose={onClose} />;
  render(alert('Card refused'));

  const close = screen.getByRole('button', { name: 'Close' });
  fireEvent.press(close);
  // The first press has already disabled the button, so this one must not reach onClose.
  fireEvent.press(close);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Card refused')).toBeVisible();

  // 400 ms outlasts the fold of 300 ms; the new title then meets a component that is still mounted
  // and stays gone.
  act(() => jest.advanceTimersByTime(400));
  screen.rerender(alert('Another message'));
  expect(screen.toJSON()).toBeNull();
});

test('iPhones say an alert when it appears, but not one whose figures run', () => {
  const announce = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions');
  announce.mockClear();
  const { rerender } = render(<Alert title="Not paid" message="The card is blocked." />);
  rerender(<Alert title="Not paid" message="The card is blocked." />);
  render(<Alert title="Reserved for: 14m 59s" aria-live="off" />);
  expect(announce.mock.calls.map(([text]) => text)).toEqual(['Not paid\nThe card is blocked.']);
});
