import { act, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { api } from '../api';
import { AuthenticationService } from '../authentication/AuthenticationService';
import { setIsAuthenticated } from '../authentication/authenticationSlice';
import { endOfLogin } from '../authentication/ofLogin';
import { mobileSDK } from '../backend-client';
import { startBackend } from '../backend-client/startBackend';
import { Storage } from '../storage';
import type { AppStore } from '../store';
import { createStore } from './store';

/** For tests: a demo backend of their own, and a new store that begins with what is stored. */
export async function startStore() {
  const backend = await startBackend();
  const store = createStore();
  const { dispatch } = store;
  const settled = () => Promise.all(dispatch(api.util.getRunningQueriesThunk()));

  return {
    ...backend,
    store,
    /** What is rendered in it finds the store. */
    Frame: ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>,
    /** As one of the demo operator's accounts: "full", "first" and so on. */
    async signIn(account: string) {
      const token = await mobileSDK.acquireToken(`${account}@demo.test`, 'Passw0rd!');
      AuthenticationService.setAuthenticated(token, dispatch, 'password');
      dispatch(setIsAuthenticated(true));
    },
    /** What the backend was asked since the last call. */
    takeAsked() {
      const asked = backend.control.log().map(({ operation }) => operation);
      backend.control.clearLog();
      return asked;
    },
    /** Waits for the reads that are on their way. */
    settled,
    /** Takes a step and waits until components show what has come of it. */
    run: (step?: () => unknown) =>
      act(async () => {
        await step?.();
        await settled();
        await showLastChanges();
      }),
    async stop() {
      await backend.close();
      // An answer on its way asks for more, and after the cache was cleared it would keep its timer.
      while ((await settled()).length);
      await stopStore(store);
    },
  };
}

/** One for each test of a file, with nothing stored. */
export function startStoreForEach() {
  const app = {} as Awaited<ReturnType<typeof startStore>>;
  beforeEach(async () => {
    Storage.clearAllKeys();
    endOfLogin();
    Object.assign(app, await startStore());
  });
  afterEach(() => app.stop());
  return app;
}

export async function stopStore({ dispatch }: AppStore) {
  // The cache's timers would keep the test running.
  dispatch(api.util.resetApiState());
  await showLastChanges();
}

/** The store tells of them with the next frame. */
const showLastChanges = () => new Promise(requestAnimationFrame);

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
