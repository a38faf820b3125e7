import { retry, type BaseQueryApi, type RetryOptions } from '@reduxjs/toolkit/query/react';

import { isLoginOver, loginIsOver } from '@/platform/backend-client';

import { watchLogin } from '../authentication/ofLogin';
import { toCacheResult, type CacheOperation } from './toCacheResult';

const wait = (milliseconds: number) =>
  new Promise<void>((resolve) => setTimeout(resolve, milliseconds));

/** Waits a multiple of `factor` seconds before each retry. */
export const rtkBackoff =
  (factor = 1) =>
  (attempt: number, maxRetries: number) =>
    wait(Math.min(attempt, maxRetries) * factor * 1000);

// All five retries together take two seconds: nobody likes to watch a spinner for longer.
const SHORTEST_WAIT_MS = 130;

/** Lets an operation try again after any failure: five times, unless its options say otherwise. */
export const retried =
  <Argument, Answer>(
    operation: CacheOperation<Argument, Answer>,
    options?: RetryOptions,
  ): CacheOperation<Argument, Answer> =>
  (argument, cache) => {
    const isOver = watchLogin();
    const tryIt: CacheOperation<Argument, Answer> = async (...question) => {
      // The next user must not do it in his place.
      if (isOver()) retry.fail(loginIsOver());
      const result = await operation(...question);
      if (isLoginOver(result.error)) retry.fail(result.error);
      return result;
    };
    const backoff = (attempt: number) => wait(attempt * SHORTEST_WAIT_MS);
    const insistent = retry(tryIt, { backoff, ...options }) as typeof tryIt;
    return insistent(argument, cache);
  };

/** The same for a write that `withOutcome` looks up when no try has been answered. */
export async function insist(write: () => Promise<unknown>, cache: BaseQueryApi): Promise<true> {
  const { error } = await retried(() => toCacheResult(write))(undefined, cache);
  if (error) throw error;
  return true;
}
