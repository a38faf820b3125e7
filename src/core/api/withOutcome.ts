import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { isLoginOver, type RequestError } from '@/platform/backend-client';

import { isDeclined, isRefused } from './getResponseErrorMessage';
import { onceAtATime } from './onceAtATime';
import { toCacheResult, type CacheOperation } from './toCacheResult';
import {
  judge,
  mixNews,
  recall,
  runningWrites,
  showNews,
  toUnknown,
  UNKNOWN,
  failedWrites,
  type OpenWrite,
} from './openWrites';

interface Write<Answer, Told> extends Pick<
  OpenWrite<Answer, Told>,
  'read' | 'find' | 'newsOf' | 'isSafeToRepeat'
> {
  /** With `newsOf` it gets what `read` told before. */
  write: (before?: Told) => Promise<Answer>;
  /**
   * Names what must not happen twice, with all that it was asked for: it is looked for before it is asked
   * for again.
   */
  once?: string;
}

/**
 * For a mutation's `queryFn`. A write that fails may have been carried out all the same: only its answer
 * got lost, a server on the way has given up waiting, or the phone has sent it again by itself and is
 * refused the second. The backend is asked before anybody speaks of failure, and until then a further
 * press gets the same answer.
 */
export const withOutcome = <Argument, Answer, Told>(
  describe: (argument: Argument, cache: BaseQueryApi) => Write<Answer, Told>,
  /** Makes a failure the operation's own. */
  toError: (failure: unknown, cache: BaseQueryApi) => unknown = (failure) => failure,
): CacheOperation<Argument, Answer> =>
  onceAtATime((argument, cache) =>
    toCacheResult(
      () => carryOut(describe(argument, cache)),
      (failure) => toError(failure, cache),
    ),
  );

async function carryOut<Answer, Told>(wanted: Write<Answer, Told>): Promise<Answer> {
  const { write, read, once = '', newsOf, isSafeToRepeat } = wanted;
  const failed = failedWrites();
  const earlier: OpenWrite<Answer, Told> | undefined = recall(once);
  const last = isSafeToRepeat ? undefined : earlier;
  const before = last || newsOf ? await readBefore(read, last) : undefined;
  if (last) {
    const outcome = judge(last, before!);
    if (outcome) failed.delete(once);
    // Before he asks again, the driver hears that nobody knows.
    if (outcome === UNKNOWN) throw toUnknown(last.failure);
    if (outcome) return outcome;
  }
  if (newsOf && before) {
    showNews(newsOf, before);
    // What this one brings can look like what an earlier one was to bring.
    failed.forEach((earlier, name) => earlier.newsOf === newsOf && failed.delete(name));
  }

  const own: OpenWrite<Answer, Told> = { ...wanted, at: Date.now(), before, failure: null };
  const running = runningWrites();
  running.add(own);
  try {
    const answer = await write(before);
    failed.delete(once);
    mixNews(own);
    return answer;
  } catch (failure) {
    // The next user's things tell nothing.
    if (isLoginOver(failure)) throw failure;
    own.failure = failure;
    // Refused now, it may have been done the time before.
    if (isSafeToRepeat && earlier && isDeclined(failure)) own.before = earlier.before;
    const outcome = await read(failure).then(
      (told) => judge(own, told),
      (): typeof UNKNOWN => UNKNOWN,
    );
    const isFulfilled = outcome && outcome !== UNKNOWN;
    if (isFulfilled || isRefused(failure)) failed.delete(once);
    // Not before: what the news had settled meanwhile, nobody would be told.
    else if (once) failed.set(once, own);
    if (isFulfilled) {
      mixNews(own);
      return outcome;
    }
    if (outcome === UNKNOWN) own.failure = toUnknown(failure);
    throw own.failure;
  } finally {
    running.delete(own);
  }
}

/** Where it can't be read the write is sent all the same, if anybody gets it and no earlier one counts. */
async function readBefore<Told>(read: () => Promise<Told>, last?: OpenWrite) {
  try {
    return await read();
  } catch (failure) {
    const { code } = failure as Partial<RequestError>;
    if (isLoginOver(failure)) throw failure;
    // What the driver was told of the earlier one still holds.
    if (last && (!last.newsOf || last.before)) throw last.failure;
    if (code === 'ERR_NETWORK') throw failure;
    return undefined;
  }
}

/** For a `find`: whether a record holds all that was to be written into it. What is undefined isn't sent. */
export const holds = (told: object | null | undefined, written: object) =>
  Object.entries(written).every(
    ([name, value]) =>
      value === undefined || ((told as Record<string, unknown>)?.[name] || '') === (value || ''),
  );
