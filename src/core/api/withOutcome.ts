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
  /** Only news show it: `find` also gets what `read` told before the first try. */
  isNews?: boolean;
}

interface Try {
  at: number;
  /** The `find` of the first try. */
  findFirst?: (told: any) => any;
  /** How it failed, with nothing to tell its news from. */
  doubt?: unknown;
}

/** What was asked for once, and may have happened. */
const tries = new Map<string, Try>();

/** The next user's things tell nothing of it. */
export const forgetTries = () => tries.clear();

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

function recall(once: string, isNews = false): Partial<Try> {
  const last = tries.get(once);
  return last && !(isNews && Date.now() - last.at > NEWS_AGE) ? last : {};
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
}: Write<Answer, Told>) {
  // What that has brought may be on the screen by now: only the first try knows what there was before.
  const { findFirst, doubt } = recall(once, isNews);
  const before = isNews && !findFirst ? await compare(read) : undefined;
  const findDone: typeof find = findFirst ?? ((told) => find(told, before));
  if (doubt) {
    tries.delete(once);
    // Nothing tells whether the last try has brought that: the driver hears so before he asks again.
    if (!before || find(before)) throw doubt;
  }

  const look = async (failure?: unknown) => {
    const told = await read(failure).catch((unread) => {
      throw toUnknown(failure ?? unread);
    });
    const answer = findDone(told);
    // It was refused, and nothing has come of it.
    if (!answer && isRefused(failure)) tries.delete(once);
    return answer;
  };

  const writeAndLook = async () => {
    try {
      return await write();
    } catch (failure) {
      // The next user's things tell nothing.
      if (isLoginOver(failure)) throw failure;
      if (isNews && !findFirst && !before) {
        const unknown = toUnknown(failure);
        if (once && !isRefused(failure)) tries.set(once, { at: Date.now(), doubt: unknown });
        throw unknown;
      }
      if (once) tries.set(once, { at: Date.now(), findFirst: findDone });
      const answer = await look(failure);
      if (!answer) throw failure;
      return answer;
    }
  };
  const answer = (findFirst && (await look())) || (await writeAndLook());
  tries.delete(once);
  return answer;
}

/** What news are told from. Where it can't be read the write is sent all the same, if anybody gets it. */
async function compare<Told>(read: () => Promise<Told>) {
  try {
    return await read();
  } catch (failure) {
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
