import { isRefused } from '@/core/api';

/** In milliseconds. A phone that has just woken up may not be connected yet. */
const PAUSES = [300, 2000, 10_000];
/** In milliseconds. An answer takes longer only where the phone has slept meanwhile. */
const OLD = 5000;

/** `isOutdated` tells whether events may have been missed about what is asked for. */
export async function askForMap<Answer>(
  ask: () => Promise<Answer>,
  isOutdated: () => boolean,
): Promise<Answer> {
  const askedAt = Date.now();
  const wasOutdated = isOutdated();
  const answer = await insist(ask, isOutdated);
  const isOld = !wasOutdated && isOutdated() && Date.now() - askedAt > OLD;
  return isOld ? insist(ask, isOutdated) : answer;
}

/** Nobody sees that what he has on the screen couldn't be read again. */
async function insist<Answer>(
  ask: () => Promise<Answer>,
  isOutdated: () => boolean,
  [pause, ...pauses] = PAUSES,
): Promise<Answer> {
  try {
    return await ask();
  } catch (failure) {
    if (pause === undefined || isRefused(failure) || !isOutdated()) throw failure;
  }
  await new Promise((resolve) => setTimeout(resolve, pause));
  return insist(ask, isOutdated, pauses);
}
