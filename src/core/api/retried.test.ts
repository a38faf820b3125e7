/*
 * Checks at which moments `retried` repeats a failing operation, and that it stops when the login
 * ends. The fake clock starts at 0, so `Date.now()` within a try is the time since the first one.
 */
import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { isLoginOver, loginIsOver } from '@/platform/backend-client';

import { endOfLogin } from '../authentication/ofLogin';
import { retried, rtkBackoff } from './retried';

const cache = { signal: new AbortController().signal } as BaseQueryApi;

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

// The default waits grow by 130 ms: 130, 260, 390 and so on, which add up to 130, 390, 780. Two
// retries make three tries. With a factor of 2 the waits are 2000 and 4000.
test.each([
  ['by default', undefined, [0, 130, 390, 780, 1300, 1950]],
  ['twice with the default waits', { maxRetries: 2 }, [0, 130, 390]],
  ['as told', { maxRetries: 2, backoff: rtkBackoff(2) }, [0, 2000, 6000]],
])('a failing operation is tried again %s', async (_, options, moments) => {
  const tries: number[] = [];
  const fail = retried(async () => {
    tries.push(Date.now());
    return { error: `failure ${tries.length}` };
  }, options);

  const result = fail(undefined, cache);
  await jest.runAllTimersAsync();

  expect(await result).toEqual({ error: `failure ${moments.length}` });
  expect(tries).toEqual(moments);
});

test.each([
  ['while the backend is asked', loginIsOver(), () => {}],
  ['before the next try', 'busy', endOfLogin],
])('what a user wanted is not tried for the next one: he left %s', async (_, error, end) => {
  const fail = jest.fn(async () => ({ error }));
  const result = retried(fail)(undefined, cache);
  // The first try has been made by now. In the second case the login ends during the wait, so the
  // check before the next try stops it.
  await Promise.resolve();
  end();
  await jest.runAllTimersAsync();
  expect(isLoginOver((await result).error)).toBe(true);
  expect(fail).toHaveBeenCalledTimes(1);
});
