/*
 * Checks on a fake clock that a press right after the terms have changed is dropped, and that a
 * later one counts.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import '@/translations';

import { ConfirmButton } from './ConfirmButton';

test('a press that comes together with a new price is not for that price', () => {
  jest.useFakeTimers();
  const buy = jest.fn();
  const button = (terms: string) => <ConfirmButton terms={terms} onPress={() => buy(terms)} />;
  const press = () => fireEvent.press(screen.getByRole('button'));
  const { rerender } = render(button('290 EUR'));
  press();
  rerender(button('333 EUR'));
  press();
  expect(buy.mock.calls).toEqual([['290 EUR']]);

  // The 1000 ms outlast the 700 of `GLANCE`, so the button has taken in the new terms.
  act(() => jest.advanceTimersByTime(1000));
  press();
  expect(buy.mock.calls).toEqual([['290 EUR'], ['333 EUR']]);
  jest.useRealTimers();
});
