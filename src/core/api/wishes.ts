import { RequestError } from '@/platform/backend-client';

import { ofLogin } from '../authentication/ofLogin';
import { isRefused } from './getResponseErrorMessage';

type Nothing = false | null | undefined;

/** What was asked for, and may have happened. */
export interface Wish<Answer = any, Told = any> {
  at: number;
  /** Asks the backend how things stand now, after that failure of the write, and shows it. */
  read: (failure?: unknown) => Promise<Told>;
  /** What the write would have answered, where that shows that it has been carried out. */
  find: (told: Told, before?: Told) => Answer | Nothing | typeof UNKNOWN;
  /** Where only news show it, what these are of: `find` also gets what `read` told before the write. */
  newsOf?: string;
  /**
   * The backend itself does it only once, so asking again is safe. Any news looks like its own: only what it finds
   * by itself counts.
   */
  isDoneOnce?: boolean;
  /** How things stood then, if anybody could tell. */
  before?: Told;
  /** What the driver was told of it. */
  failure: unknown;
  /** Tells him what has come of it after all. */
  correct?: (isFulfilled: boolean) => void;
}

/** The next user's things tell nothing of them. */
export const wishesOfLogin = ofLogin(() => new Map<string, Wish>());

/** What is being asked for, and has no answer yet. */
export const runningOfLogin = ofLogin(() => new Set<Wish>());

/** One was fulfilled: what it has brought must not be taken for what another was to bring. */
export function mixNews({ newsOf }: Wish) {
  for (const other of [...runningOfLogin(), ...wishesOfLogin().values()]) {
    if (other.isDoneOnce && other.newsOf === newsOf) other.before = undefined;
  }
}

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

export function recall(once: string) {
  const last = wishesOfLogin().get(once);
  return last?.newsOf && Date.now() - last.at > NEWS_AGE ? undefined : last;
}

export const UNKNOWN = Symbol('Nobody can tell');

/** What has become of a wish: its answer where it was fulfilled, nothing where it wasn't, or `UNKNOWN`. */
export function judge<Answer, Told>(
  { find, newsOf, before }: Wish<Answer, Told>,
  told: Told,
): Answer | Nothing | typeof UNKNOWN {
  if (newsOf && !told) return UNKNOWN;
  const answer = find(told, before);
  // With nothing to compare, what looks like it may be older.
  return answer && newsOf && !before ? UNKNOWN : answer;
}

/**
 * For any other read that tells such news: what it shows of a wish is settled, and whoever asks again wants
 * another.
 */
export function showNews(news: string, told: unknown) {
  const wishes = wishesOfLogin();
  for (const [once, wish] of wishes) {
    const outcome = wish.newsOf === news && !wish.isDoneOnce && judge(wish, told);
    if (!outcome || outcome === UNKNOWN) continue;
    wishes.delete(once);
    wish.correct?.(true);
  }
}

/** In milliseconds. A backend that has fallen over is mostly back by then. */
const PAUSES = [3000, 10_000, 30_000];

/**
 * For whoever tells the driver of a failure, or that nobody knows: the backend is asked again, and `correct` is
 * called once it tells something else.
 */
export async function onceKnown(failure: unknown, correct: NonNullable<Wish['correct']>) {
  const wishes = wishesOfLogin();
  const [once, wish] = [...wishes].find(([, one]) => one.failure === failure) ?? [];
  if (!once || !wish) return;
  wish.correct = correct;

  for (const pause of isOutcomeUnknown(failure) ? PAUSES : []) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    const told = await wish.read().catch(() => undefined);
    // He has asked again, or has seen it elsewhere.
    if (wishes.get(once) !== wish) return;
    const outcome = told && judge(wish, told);
    if (!told || outcome === UNKNOWN) continue;
    wishes.delete(once);
    return correct(!!outcome);
  }
}

/** For a wish that was open when the phone ended the app. */
export function takeUpWish(
  once: string,
  wish: Omit<Wish, 'failure'>,
  correct: NonNullable<Wish['correct']>,
) {
  const failure = { code: OUTCOME_UNKNOWN };
  wishesOfLogin().set(once, { ...wish, failure });
  return onceKnown(failure, correct);
}

const OUTCOME_UNKNOWN = 'ERR_OUTCOME_UNKNOWN';

export const toUnknown = (failure: unknown) =>
  failure instanceof RequestError && !isRefused(failure)
    ? new RequestError(failure.message, failure.config, OUTCOME_UNKNOWN, failure.response)
    : failure;

/** Whether a write that has failed may have been carried out all the same. */
export const isOutcomeUnknown = (error: unknown) =>
  (error as Partial<RequestError> | undefined)?.code === OUTCOME_UNKNOWN;
