import type { BaseQueryApi } from '@reduxjs/toolkit/query/react';

import { isLoginOver, RequestError } from '@/platform/backend-client';

import { ofLogin } from '../authentication/ofLogin';
import { isRefused } from './getResponseErrorMessage';
import { onceAtATime } from './onceAtATime';
import { toCacheResult, type CacheOperation } from './toCacheResult';

type Nothing = false | null | undefined;

interface Write<Answer, Told> {
  write: () => Promise<Answer>;
  /** Asks the backend how things stand now, after that failure of the write, and shows it. */
  read: (failure?: unknown) => Promise<Told>;
  /** What the write would have answered, where that shows that it has been carried out. */
  find: (told: Told, before?: Told) => Answer | Nothing;
  /**
   * Names what must not happen twice, with all that it was asked for: it is looked for before it is asked
   * for again.
   */
  once?: string;
  /** Where only news show it, what these are of: `find` also gets what `read` told before the write. */
  newsOf?: string;
}

/** What was asked for, and may have happened. */
interface Wish<Answer = any, Told = any> extends Pick<Write<Answer, Told>, 'find' | 'newsOf'> {
  at: number;
  /** How things stood then, if anybody could tell. */
  before?: Told;
  /** What the driver was told of it. */
  failure: unknown;
  /** Tells him that it has come all the same. */
  correct?: () => void;
}

/** The next user's things tell nothing of them. */
const wishesOfLogin = ofLogin(() => new Map<string, Wish>());

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

function recall(once: string) {
  const last = wishesOfLogin().get(once);
  return last?.newsOf && Date.now() - last.at > NEWS_AGE ? undefined : last;
}

const UNKNOWN = Symbol('Nobody can tell');

/** What has become of a wish: its answer where it was fulfilled, nothing where it wasn't, or `UNKNOWN`. */
function judge<Answer, Told>(
  { find, newsOf, before }: Wish<Answer, Told>,
  told: Told,
): Answer | Nothing | typeof UNKNOWN {
  if (newsOf && !told) return UNKNOWN;
  const answer = find(told, before);
  // With nothing to compare, what looks like it may be older.
  return answer && newsOf && !before ? UNKNOWN : answer;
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
  const { write, read, find, once = '', newsOf } = wanted;
  const wishes = wishesOfLogin();
  const last: Wish<Answer, Told> | undefined = recall(once);
  const before = last || newsOf ? await readBefore(read, last) : undefined;
  if (last) {
    const outcome = judge(last, before!);
    if (outcome) wishes.delete(once);
    // Before he asks again, the driver hears that nobody knows.
    if (outcome === UNKNOWN) throw toUnknown(last.failure);
    if (outcome) return outcome;
  }
  if (newsOf && before) {
    showNews(newsOf, before);
    // What this one brings can look like what an earlier one was to bring.
    wishes.forEach((earlier, name) => earlier.newsOf === newsOf && wishes.delete(name));
  }

  try {
    const answer = await write();
    wishes.delete(once);
    return answer;
  } catch (failure) {
    // The next user's things tell nothing.
    if (isLoginOver(failure)) throw failure;
    const wish: Wish<Answer, Told> = { at: Date.now(), find, newsOf, before, failure };
    if (once) wishes.set(once, wish);
    const outcome = await read(failure).then(
      (told) => judge(wish, told),
      (): typeof UNKNOWN => UNKNOWN,
    );
    const isFulfilled = outcome && outcome !== UNKNOWN;
    if (isFulfilled || isRefused(failure)) wishes.delete(once);
    if (isFulfilled) return outcome;
    if (outcome === UNKNOWN) wish.failure = toUnknown(failure);
    throw wish.failure;
  }
}

/** Where it can't be read the write is sent all the same, if anybody gets it and no earlier one counts. */
async function readBefore<Told>(read: () => Promise<Told>, last?: Wish) {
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

/**
 * For any other read that tells such news: what it shows of a wish is settled, and whoever asks again wants
 * another.
 */
export function showNews(news: string, told: unknown) {
  const wishes = wishesOfLogin();
  for (const [once, wish] of wishes) {
    const outcome = wish.newsOf === news && judge(wish, told);
    if (!outcome || outcome === UNKNOWN) continue;
    wishes.delete(once);
    wish.correct?.();
  }
}

/** For whoever tells the driver of a failure: it may turn out to be none. */
export function onceFulfilled(failure: unknown, correct: () => void) {
  for (const wish of wishesOfLogin().values()) if (wish.failure === failure) wish.correct = correct;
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
