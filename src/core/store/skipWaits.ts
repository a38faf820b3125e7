/** For tests: moves the clock for as long as something runs, so that nobody waits for its retries. */
export async function skipWaits<Result>(run: () => Promise<Result>) {
  // The backend in the same process needs its own.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  let isRunning = true;
  const result = run().finally(() => {
    isRunning = false;
  });
  try {
    while (isRunning) await jest.advanceTimersByTimeAsync(100);
    return await result;
  } finally {
    jest.useRealTimers();
  }
}
