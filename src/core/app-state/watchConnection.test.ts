/*
 * Drives the connection with fake timers to show that only a steady state reaches the store.
 */
import { offline } from './offlineSlice';
import { watchConnection } from './watchConnection';

test('a connection that comes and goes is recorded once, when it has settled', () => {
  jest.useFakeTimers();
  const dispatch = jest.fn();
  const stop = watchConnection(dispatch);

  [false, true, false].forEach((isOnline) => {
    // One millisecond short of the settling time, so each change restarts the wait before anything
    // is dispatched.
    jest.advanceTimersByTime(3999);
    window.device.online(isOnline);
  });
  jest.advanceTimersByTime(3999);
  expect(dispatch).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(dispatch.mock.calls).toEqual([[offline()]]);

  // Leaves a timer pending, which stopping must clear.
  window.device.online(true);
  stop();
  jest.runAllTimers();
  expect(dispatch).toHaveBeenCalledTimes(1);
});
