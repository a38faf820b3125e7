import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { isLoginOver, RequestError } from '@/platform/backend-client';

import { isRefused } from './getResponseErrorMessage';
import { onceAtATime } from './onceAtATime';
import { toCacheResult, type CacheOperation } from './toCacheResult';

interface Write<Answer, Told> {
  write: () => Promise<Answer>;
  /** Asks the backend how things stand now, after that failure of the write, and shows it. */
  read: (failure?: unknown) => Promise<Told>;
  /** What the write would have answered, where that shows that it has been carried out. */
  find: (told: Told, before?: Told) => Answer | false | null | undefined;
  /** Names what must not happen twice: it is looked for before it is asked for again. */
  once?: string;
  /** Only news show it: `find` also gets what `read` told before the write. */
  isNews?: boolean;
}

/** What was asked for last, and may have happened. */
interface Try {
  at: number;
  /** What the write would have answered, where that shows that it has been carried out. */
  find: (told: any) => any;
  /** How it failed, where nobody knew what there was before: what `find` sees may be older. */
  doubt?: unknown;
}

const tries = new Map<string, Try>();

/** The next user's things tell nothing of it. */
export const forgetTries = () => tries.clear();

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

function recall(once: string, isNews = false) {
  const last = tries.get(once);
  return last && isNews && Date.now() - last.at > NEWS_AGE ? undefined : last;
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

async function carryOut<Answer, Told>({
  write,
  read,
  find,
  once = '',
  isNews,
}: Write<Answer, Told>): Promise<Answer> {
  const last = recall(once, isNews);
  const before = last || isNews ? await readBefore(read, last) : undefined;
  // What the last try has brought may be on the screen by now: only that try knows what there was before.
  const found = before && last?.find(before);
  if (found || last?.doubt) tries.delete(once);
  // Nobody knows whether it has brought this: the driver hears so before he asks again.
  if (last?.doubt && (found || !before)) throw last.doubt;
  if (found) return found;

  try {
    const answer = await write();
    tries.delete(once);
    return answer;
  } catch (failure) {
    // The next user's things tell nothing.
    if (isLoginOver(failure)) throw failure;
    const unknown = toUnknown(failure);
    const doubt = isNews && !before ? unknown : undefined;
    if (once) tries.set(once, { at: Date.now(), find: (told) => find(told, before), doubt });
    const answer = !doubt && find(await read(failure).catch(() => Promise.reject(unknown)), before);
    if (answer || isRefused(failure)) tries.delete(once);
    if (!answer) throw doubt ?? failure;
    return answer;
  }
}

/** Where it can't be read the write is sent all the same, if anybody gets it and no earlier one counts. */
async function readBefore<Told>(read: () => Promise<Told>, last?: Try) {
  try {
    return await read();
  } catch (failure) {
    if (last && !last.doubt) throw toUnknown(failure);
    const { code } = failure as Partial<RequestError>;
    if (isLoginOver(failure) || code === 'ERR_NETWORK') throw failure;
    return undefined;
  }
}

const OUTCOME_UNKNOWN = 'ERR_OUTCOME_UNKNOWN';

const toUnknown = (failure: unknown) =>
  failure instanceof RequestError && !isRefused(failure)
    ? new RequestError(failure.message, failure.config, OUTCOME_UNKNOWN, failure.response)
    : failure;

/** Whether a write that has failed may have been carried out all the same. */
export const isOutcomeUnknown = (error: unknown) =>
  (error as Partial<RequestError> | undefined)?.code === OUTCOME_UNKNOWN;

/** For a `find`: whether a record holds all that was to be written into it. What is undefined isn't sent. */
export const holds = (told: object | null | undefined, written: object) =>
  Object.entries(written).every(
    ([name, value]) =>
      value === undefined || ((told as Record<string, unknown>)?.[name] || '') === (value || ''),
  );
