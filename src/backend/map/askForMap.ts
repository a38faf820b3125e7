import { isRefused, PAUSES_AT_WAKING } from '@/core/api';

/** In milliseconds. An answer takes longer only where the phone has slept meanwhile. */
const OLD = 5000;

/** `isOutdated` tells whether events may have been missed about what is asked for. */
export async function askForMap<Answer>(
  ask: () => Promise<Answer>,
  isOutdated: () => boolean,
): Promise<Answer> {
  const askedAt = Date.now();
  const wasOutdated = isOutdated();
  const answer = await askAgain(ask, isOutdated);
  const isOld = !wasOutdated && isOutdated() && Date.now() - askedAt > OLD;
  return isOld ? askAgain(ask, isOutdated) : answer;
}

async function askAgain<Answer>(
  ask: () => Promise<Answer>,
  isOutdated: () => boolean,
  [pause, ...pauses] = PAUSES_AT_WAKING,
): Promise<Answer> {
  try {
    return await ask();
  } catch (failure) {
    if (pause === undefined || isRefused(failure) || !isOutdated()) throw failure;
  }
  await new Promise((resolve) => setTimeout(resolve, pause));
  return askAgain(ask, isOutdated, pauses);
}
