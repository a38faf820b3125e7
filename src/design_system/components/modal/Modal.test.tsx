/*
 * Mounts a Modal under fake timers and checks where its sheet comes to rest and how often the
 * caller is asked to close it. The drags call the pan gesture's handlers directly, and the
 * position is read from the animated style.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions, Text } from 'react-native';

import { GestureDetector, GestureHandlerRootView } from '@/platform/motion';

import { Modal } from './Modal';

const { height } = Dimensions.get('window');
const onClose = jest.fn();

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
});
afterEach(() => jest.useRealTimers());

/**
 * 400 ms outlast both the sheet's slide of 300 ms and DOUBLE_PRESS, since the fake clock moves
 * Date.now() too.
 */
const slide = () => act(() => jest.advanceTimersByTime(400));

const drag = (translationY: number) => {
  const { handlers } = screen.UNSAFE_getByType(GestureDetector).props.gesture;
  handlers.onStart({ translationY: 0 });
  handlers.onUpdate({ translationY });
  handlers.onEnd({ translationY });
};

/**
 * The animated style belongs to a view around the text, so the search climbs until it meets one.
 */
const offset = (): number => {
  let view = screen.getByText('Pay now');
  while (!view.props.jestAnimatedStyle) view = view.parent!;
  return view.props.jestAnimatedStyle.value.transform[0].translateY;
};

// A fifth of the window isn't enough, as the sheet compares with >; one point more is.
test.each([
  ['as far as a fifth of the window', height / 5, onClose, 0],
  ['out, but its caller keeps it', height / 5 + 1, onClose, 1],
  ['out, but it must stay', height, undefined, 0],
  ['up', -height, onClose, 0],
])('a sheet dragged %s comes back', (_, distance, close, timesClosed) => {
  render(
    <Modal isVisible aria-label="Payment" onClose={close}>
      <Text>Pay now</Text>
    </Modal>,
    { wrapper: GestureHandlerRootView },
  );
  expect(offset()).toBe(height);
  slide();
  expect(offset()).toBe(0);

  drag(distance);
  slide();
  expect(onClose).toHaveBeenCalledTimes(timesClosed);
  // The first slide ends the way out and calls onClose; this one brings the sheet back.
  slide();
  expect(offset()).toBe(0);
});

test('the second of two quick presses leaves open what the first has opened', () => {
  render(
    <Modal isVisible aria-label="Payment" onClose={onClose}>
      <Text>Pay now</Text>
    </Modal>,
    { wrapper: GestureHandlerRootView },
  );
  const pressBackdrop = () =>
    fireEvent.press(screen.UNSAFE_getAllByProps({ accessible: false })[0]!);
  pressBackdrop();
  expect(onClose).not.toHaveBeenCalled();
  slide();
  pressBackdrop();
  expect(onClose).toHaveBeenCalledTimes(1);
});
