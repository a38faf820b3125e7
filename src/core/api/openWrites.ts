import { RequestError } from '@/platform/backend-client';

import { ofLogin } from '../authentication/ofLogin';
import { isRefused } from './getResponseErrorMessage';
import type { Write } from './withOutcome';

/** A write that may have been carried out, though no answer of its own says so. */
export interface OpenWrite<Answer = any> extends Omit<Write<Answer, any>, 'write'> {
  at: number;
  /** What `read` told before the write, if anybody could tell. */
  before?: unknown;
  /** What the driver was told of it. */
  failure?: unknown;
  /** Tells him what has come of it after all. */
  correct?: (isDone: boolean) => void;
}

/** By `once`. The next user's things tell nothing of them. */
export const failedWrites = ofLogin(() => new Map<string | undefined, OpenWrite>());

export const runningWrites = ofLogin(() => new Set<OpenWrite>());

/** In milliseconds. By then the driver has seen what has come of a purchase, and wants another. */
const NEWS_AGE = 15 * 60_000;

export function recall(once?: string) {
  const earlier = failedWrites().get(once);
  return earlier?.newsOf && Date.now() - earlier.at > NEWS_AGE ? undefined : earlier;
}

export const UNKNOWN = Symbol('Nobody can tell');

/** What has become of a write: its answer where it was carried out, nothing where it wasn't, or `UNKNOWN`. */
export type Outcome<Answer> = Answer | false | null | undefined | typeof UNKNOWN;

function judge<Answer>(write: OpenWrite<Answer>, told: unknown): Outcome<Answer> {
  const { find, newsOf, before } = write;
  if (newsOf && !told) return UNKNOWN;
  const answer = find(told, before);
  // With nothing to compare, what looks like it may be older.
  return answer && newsOf && !before ? UNKNOWN : answer;
}

export const lookUp = <Answer>(write: OpenWrite<Answer>, failure?: unknown) =>
  write.read(failure).then(
    (told) => judge(write, told),
    (): typeof UNKNOWN => UNKNOWN,
  );

/** The answer that an earlier write has after all, if it has one. */
export function settle<Answer>(earlier: OpenWrite<Answer>, told: unknown, isMeant?: boolean) {
  const outcome = judge(earlier, told);
  if (outcome) failedWrites().delete(earlier.once);
  if (outcome !== UNKNOWN) return outcome;
  if (isMeant) return undefined;
  // Before he asks again, the driver hears that nobody knows.
  throw toUnknown(earlier.failure);
}

/** What a write has brought must not be taken for what another was to bring. */
export function close({ once, newsOf, isSafeToRepeat }: OpenWrite) {
  const failed = failedWrites();
  failed.delete(once);
  for (const other of [...runningWrites(), ...failed.values()]) {
    const isAlike = isSafeToRepeat || other.isSafeToRepeat;
    if (isAlike && other.newsOf === newsOf) other.before = undefined;
  }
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

/** What the next write brings can look like what an earlier one was to bring. */
export function endNews(news: string, told: unknown) {
  showNews(news, told);
  const failed = failedWrites();
  failed.forEach(({ newsOf }, once) => newsOf === news && failed.delete(once));
}

/** In milliseconds. A backend that has fallen over is mostly back by then. */
const PAUSES = [3000, 10_000, 30_000];

/**
 * For whoever tells the driver of a failure, or that nobody knows: the backend is asked again, and `correct` is
 * called once it tells something else.
 */
export async function onceKnown(failure: unknown, correct: NonNullable<OpenWrite['correct']>) {
  const failed = failedWrites();
  const write = [...failed.values()].find((one) => one.failure === failure);
  if (!write) return;
  write.correct = correct;

  for (const pause of isOutcomeUnknown(failure) ? PAUSES : []) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    const outcome = await lookUp(write);
    // He has asked again, or has seen it elsewhere.
    if (failed.get(write.once) !== write) return;
    if (outcome === UNKNOWN) continue;
    failed.delete(write.once);
    return correct(!!outcome);
  }
}

/** For a write that was open when the phone ended the app. */
export function takeUpWrite(write: OpenWrite, correct: NonNullable<OpenWrite['correct']>) {
  const failure = nobodyKnows();
  failedWrites().set(write.once, { ...write, failure });
  return onceKnown(failure, correct);
}

const OUTCOME_UNKNOWN = 'ERR_OUTCOME_UNKNOWN';

/** A failure for who has to hear that before he may ask. */
export const nobodyKnows = () => ({ code: OUTCOME_UNKNOWN });

export const toUnknown = (failure: unknown) =>
  failure instanceof RequestError && !isRefused(failure)
    ? new RequestError(failure.message, failure.config, OUTCOME_UNKNOWN, failure.response)
    : failure;

/** Whether a write that has failed may have been carried out all the same. */
export const isOutcomeUnknown = (error: unknown) =>
  (error as Partial<RequestError> | undefined)?.code === OUTCOME_UNKNOWN;
