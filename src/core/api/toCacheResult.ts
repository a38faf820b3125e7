import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

export type CacheResult<Answer> = { data: Answer; error?: undefined } | { error: unknown };

/** An operation as the cache calls it. */
export type CacheOperation<Argument, Answer> = (
  argument: Argument,
  cache: BaseQueryApi,
) => Promise<CacheResult<Answer>>;

/** What a cached operation makes of a backend call. It never throws. */
export async function toCacheResult<Answer>(
  call: () => Promise<Answer>,
  /** Makes the failure a record of the operation's own. */
  toError = (failure: unknown) => failure,
): Promise<CacheResult<Answer>> {
  try {
    // The cache knows no absent data and takes an empty error for a success.
    return { data: ((await call()) ?? null) as Answer };
  } catch (failure) {
    return { error: toError(failure) ?? {} };
  }
}
