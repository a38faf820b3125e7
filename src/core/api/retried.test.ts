import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import { retried, rtkBackoff } from './retried';

beforeEach(() => jest.useFakeTimers({ now: 0 }));
afterEach(() => jest.useRealTimers());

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

  const result = fail(undefined, { signal: new AbortController().signal } as BaseQueryApi);
  await jest.runAllTimersAsync();

  expect(await result).toEqual({ error: `failure ${moments.length}` });
  expect(tries).toEqual(moments);
});
