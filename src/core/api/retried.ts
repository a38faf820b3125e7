import { retry, type BaseQueryApi, type RetryOptions } from '@reduxjs/toolkit/query/react';

import { isLoginOver } from '@/platform/backend-client';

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
export const retried = <Argument, Answer>(
  operation: CacheOperation<Argument, Answer>,
  options?: RetryOptions,
) =>
  retry(
    async (argument: Argument, cache) => {
      const result = await operation(argument, cache);
      // The next user must not do it in his place.
      if (isLoginOver(result.error)) retry.fail(result.error);
      return result;
    },
    { backoff: (attempt) => wait(attempt * SHORTEST_WAIT_MS), ...options },
  ) as CacheOperation<Argument, Answer>;

/** The same for a write that `withOutcome` looks up when no try has been answered. */
export async function insist(write: () => Promise<unknown>, cache: BaseQueryApi): Promise<true> {
  const { error } = await retried(() => toCacheResult(write))(undefined, cache);
  if (error) throw error;
  return true;
}
