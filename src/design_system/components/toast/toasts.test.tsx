/*
 * Runs the hook, the queue and the container together on fake timers, and checks which toast is on
 * the screen at a given moment. The queue and the stage live in module state that outlasts a test.
 * Each test therefore has to leave them empty.
 */
import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';

import { ToastContainer } from './ToastContainer';
import { useToast } from './useToast';

beforeEach(() => jest.useFakeTimers());
// Lets the waiting toasts run out before the real timers return; otherwise they would turn up in
// the next test.
afterEach(() => {
  act(() => jest.runAllTimers());
  jest.useRealTimers();
});

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
/**
 * The `testID` travels through the request's props to the pressable with this role, and so tells
 * which toast is drawn.
 */
const shown = () => screen.queryByRole('alert')?.props.testID;
const named = (testID: string) => ({ props: { testID } });

const open = () => {
  const { result } = renderHook(useToast);
  render(<ToastContainer />);
  return result.current;
};

test('toasts wait for each other, in order, and stay as long as their kind or caller says', () => {
  const { showInfoToast, showErrorToast, showSuccessToast } = open();
  act(() => {
    showInfoToast('Saved', named('first'));
    showErrorToast('Not saved', named('second'));
    showSuccessToast('Saved', { ...named('third'), visibilityTime: 500 });
  });

  expect(shown()).toBe('first');
  pass(1999);
  expect(shown()).toBe('first');
  // 200 for leaving and 200 until the next one: 1999 + 400 = 2399, one millisecond before the
  // second toast is due.
  const pause = 400;
  pass(pause);
  expect(shown()).toBeUndefined();
  pass(1);
  expect(shown()).toBe('second');
  pass(4000 + pause);
  expect(shown()).toBe('third');
  pass(500 + pause);
  expect(shown()).toBeUndefined();
});

test('a press sends a toast away, and the next one comes', () => {
  const { showWarningToast } = open();
  act(() => {
    showWarningToast('Low balance', named('first'));
    showWarningToast('Low balance', named('second'));
  });
  fireEvent.press(screen.getByRole('alert'));
  // The exit ends after 200 and starts the pause anew, so the next toast comes at 400 and not at
  // 200.
  pass(400);
  expect(shown()).toBe('second');
});

test('a toast asked for while another leaves takes its place at once and keeps its time', () => {
  const { showInfoToast } = open();
  act(() => showInfoToast('Old', named('old')));
  fireEvent.press(screen.getByRole('alert'));
  // The press has already freed the queue. Showing the new toast clears the old one's exit timer,
  // which would otherwise remove the new one.
  act(() => showInfoToast('New', named('new')));
  expect(shown()).toBe('new');
  pass(1999);
  expect(shown()).toBe('new');
});
