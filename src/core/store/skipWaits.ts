/** For tests: moves the clock for as long as something runs, so that nobody waits for its retries. */
export async function skipWaits<Result>(run: () => Promise<Result>) {
  // The backend in the same process needs its own.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  let isRunning = true;
  const result = run().finally(() => {
    isRunning = false;
  });
  try {
    while (isRunning) {
      if (isConnecting()) await new Promise(setImmediate);
      else await jest.advanceTimersByTimeAsync(100);
    }
    return await result;
  } finally {
    jest.useRealTimers();
  }
}

/** A host's name is looked up in another thread. On a busy machine the clock would run out on it. */
const isConnecting = () => process.getActiveResourcesInfo().includes('GetAddrInfoReqWrap');
