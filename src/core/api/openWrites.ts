import { RequestError } from '@/platform/backend-client';

import { ofLogin } from '../authentication/ofLogin';
import { isRefused } from './getResponseErrorMessage';

type Nothing = false | null | undefined;

/** What was asked for, and may have happened. */
export interface OpenWrite<Answer = any, Told = any> {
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
  isSafeToRepeat?: boolean;
  /** How things stood then, if anybody could tell. */
  before?: Told;
  /** What the driver was told of it. */
  failure: unknown;
  /** Tells him what has come of it after all. */
  correct?: (isFulfilled: boolean) => void;
}

/** The next user's things tell nothing of them. */
export const failedWrites = ofLogin(() => new Map<string, OpenWrite>());

/** What is being asked for, and has no answer yet. */
export const runningWrites = ofLogin(() => new Set<OpenWrite>());

/** One was fulfilled: what it has brought must not be taken for what another was to bring. */
export function mixNews({ newsOf }: OpenWrite) {
  for (const other of [...runningWrites(), ...failedWrites().values()]) {
    if (other.isSafeToRepeat && other.newsOf === newsOf) other.before = undefined;
  }
}

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

export function recall(once: string) {
  const last = failedWrites().get(once);
  return last?.newsOf && Date.now() - last.at > NEWS_AGE ? undefined : last;
}

export const UNKNOWN = Symbol('Nobody can tell');

/** What has become of a write: its answer where it was fulfilled, nothing where it wasn't, or `UNKNOWN`. */
export function judge<Answer, Told>(
  { find, newsOf, before }: OpenWrite<Answer, Told>,
  told: Told,
): Answer | Nothing | typeof UNKNOWN {
  if (newsOf && !told) return UNKNOWN;
  const answer = find(told, before);
  // With nothing to compare, what looks like it may be older.
  return answer && newsOf && !before ? UNKNOWN : answer;
}

/**
 * For any other read that tells such news: what it shows of a write is settled, and whoever asks again wants
 * another.
 */
export function showNews(news: string, told: unknown) {
  const failed = failedWrites();
  for (const [once, write] of failed) {
    const outcome = write.newsOf === news && !write.isSafeToRepeat && judge(write, told);
    if (!outcome || outcome === UNKNOWN) continue;
    failed.delete(once);
    write.correct?.(true);
  }
}

/** In milliseconds. A backend that has fallen over is mostly back by then. */
const PAUSES = [3000, 10_000, 30_000];

/**
 * For whoever tells the driver of a failure, or that nobody knows: the backend is asked again, and `correct` is
 * called once it tells something else.
 */
export async function onceKnown(failure: unknown, correct: NonNullable<OpenWrite['correct']>) {
  const failed = failedWrites();
  const [once, write] = [...failed].find(([, one]) => one.failure === failure) ?? [];
  if (!once || !write) return;
  write.correct = correct;

  for (const pause of isOutcomeUnknown(failure) ? PAUSES : []) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    const told = await write.read().catch(() => undefined);
    // He has asked again, or has seen it elsewhere.
    if (failed.get(once) !== write) return;
    const outcome = told && judge(write, told);
    if (!told || outcome === UNKNOWN) continue;
    failed.delete(once);
    return correct(!!outcome);
  }
}

/** For a write that was open when the phone ended the app. */
export function takeUpWrite(
  once: string,
  write: Omit<OpenWrite, 'failure'>,
  correct: NonNullable<OpenWrite['correct']>,
) {
  const failure = { code: OUTCOME_UNKNOWN };
  failedWrites().set(once, { ...write, failure });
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
