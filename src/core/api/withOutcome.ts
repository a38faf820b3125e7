import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { isLoginOver, RequestError } from '@/platform/backend-client';

import { isDeclined, isRefused } from './getResponseErrorMessage';
import { onceAtATime } from './onceAtATime';
import { toCacheResult, type CacheOperation } from './toCacheResult';
import {
  close,
  endNews,
  failedWrites,
  lookUp,
  recall,
  runningWrites,
  settle,
  toUnknown,
  UNKNOWN,
  type OpenWrite,
  type Outcome,
} from './openWrites';

export interface Write<Answer, Told> {
  /** What `read` would tell first, where that was read just now. An earlier write is looked for all the same. */
  before?: Told;
  /** With `newsOf` it gets what `read` told before. */
  write: (before?: Told) => Promise<Answer>;
  /** Asks the backend how things stand now, after that failure of the write, and shows it. */
  read: (failure?: unknown) => Promise<Told>;
  /** What the write would have answered, where that shows that it has been carried out. */
  find: (told: Told, before?: Told) => Outcome<Answer>;
  /** Names what must not happen twice, with all that it was asked for: it is looked for before another try. */
  once?: string;
  /** Where only news show it, as with a purchase, what these are of: `find` also gets what `read` told before. */
  newsOf?: string;
  /** `find` takes anything new for what was to come. After a refusal that has come from elsewhere. */
  isAnyNews?: boolean;
  /** Nobody could tell of an earlier one. He knows that, and wants another. */
  isMeant?: boolean;
  /** As with a voucher: the backend itself does it only once, and any news looks like its own. */
  isSafeToRepeat?: boolean;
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
  const { write, read, once, newsOf, isMeant, isSafeToRepeat } = wanted;
  const earlier: OpenWrite<Answer> | undefined = recall(once);
  const toFind = isSafeToRepeat ? undefined : earlier;
  const before =
    toFind || (newsOf && !wanted.before)
      ? await readBefore(read, isMeant ? undefined : toFind)
      : wanted.before;
  const found = toFind && settle(toFind, before, isMeant);
  if (found) return found;
  if (newsOf && before) endNews(newsOf, before);

  const own: OpenWrite<Answer> = { ...wanted, at: Date.now(), before };
  const running = runningWrites();
  running.add(own);
  const answer = await write(before)
    .catch((failure) => recover(own, failure, earlier))
    .finally(() => running.delete(own));
  close(own);
  return answer;
}

/** Where it can't be read the write is sent all the same, if anybody gets it and no earlier one counts. */
async function readBefore<Told>(read: () => Promise<Told>, earlier?: OpenWrite) {
  try {
    return await read();
  } catch (failure) {
    if (isLoginOver(failure)) throw failure;
    // What the driver was told of the earlier one still holds.
    if (earlier && (!earlier.newsOf || earlier.before)) throw earlier.failure;
    if ((failure as Partial<RequestError>).code === 'ERR_NETWORK') throw failure;
    return undefined;
  }
}

/** Where only its answer got lost, this has it all the same. Otherwise the failure stands. */
async function recover<Answer>(own: OpenWrite<Answer>, failure: unknown, earlier?: OpenWrite) {
  // The next user's things tell nothing.
  if (isLoginOver(failure)) throw failure;
  const failed = failedWrites();
  // Refused now, it may have been done the time before.
  if (own.isSafeToRepeat && earlier && isDeclined(failure)) own.before = earlier.before;
  const outcome = await lookUp(own, failure);
  const isRefusedAtOnce = !earlier && (isDeclined(failure) || !(failure instanceof RequestError));
  const isFromElsewhere = own.isAnyNews && isRefusedAtOnce;
  if (outcome && outcome !== UNKNOWN && !isFromElsewhere) return outcome;
  own.failure = outcome === UNKNOWN ? toUnknown(failure) : failure;
  // Not before: what the news had settled meanwhile, nobody would be told.
  if (isRefused(failure) || isFromElsewhere) failed.delete(own.once);
  else if (own.once) failed.set(own.once, own);
  throw own.failure;
}

/** For a `find`: whether a record holds all that was to be written into it. What is undefined isn't sent. */
export const holds = (told: object | null | undefined, written: object) =>
  Object.entries(written).every(
    ([name, value]) =>
      value === undefined || ((told as Record<string, unknown>)?.[name] || '') === (value || ''),
  );
