/*
 * Moves the thumbs of `Slider` by accessibility actions, as a screen reader does, and checks what
 * reaches `onValueChange`. No test feeds a reported value back by itself, so a thumb stays where
 * the last render put it.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { GestureHandlerRootView } from '@/platform/motion';

import { Slider } from './Slider';

const onValueChange = jest.fn();
beforeEach(() => jest.clearAllMocks());

const push = (thumb: number, actionName: 'increment' | 'decrement') =>
  fireEvent(screen.getAllByRole('adjustable')[thumb]!, 'accessibilityAction', {
    nativeEvent: { actionName },
  });

test('screen readers move a thumb by a noticeable distance, and not past its end', () => {
  const slider = (value: number) => (
    <Slider minimumValue={0} maximumValue={350} value={value} onValueChange={onValueChange} />
  );
  render(slider(340), { wrapper: GestureHandlerRootView });
  push(0, 'decrement');
  // Counts from 340 again, as 323 was only reported. The same distance of 17 upwards would give
  // 357, so the thumb stops at 350; once it stands there, a further push reports nothing.
  push(0, 'increment');
  screen.rerender(slider(350));
  push(0, 'increment');
  expect(onValueChange.mock.calls).toEqual([[323], [350]]);
});

test('a range reports all its values', () => {
  render(
    <Slider minimumValue={1} maximumValue={20} value={[5, 6]} onValueChange={onValueChange} />,
    { wrapper: GestureHandlerRootView },
  );
  // The first thumb stands at 5 with the other at 6, so it cannot move up and reports nothing. The
  // second goes from 6 to 7, and its report holds both values.
  push(0, 'increment');
  push(1, 'increment');
  expect(onValueChange.mock.calls).toEqual([[[5, 7]]]);
});

test('a disabled slider stays where it is', () => {
  render(
    <Slider minimumValue={1} maximumValue={20} value={5} onValueChange={onValueChange} disabled />,
    { wrapper: GestureHandlerRootView },
  );
  push(0, 'increment');
  expect(onValueChange).not.toHaveBeenCalled();
});
