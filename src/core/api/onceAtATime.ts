import type { CacheOperation, CacheResult } from './toCacheResult';

/**
 * For writes that must not be done twice. A second press can come before the screen shows that the first
 * one counts: it gets the same answer.
 */
export function onceAtATime<Argument, Answer>(
  write: CacheOperation<Argument, Answer>,
): CacheOperation<Argument, Answer> {
  const running = new Map<string, Promise<CacheResult<Answer>>>();
  return (argument, cache) => {
    const key = JSON.stringify(argument);
    const earlier = running.get(key);
    if (earlier) return earlier;
    const answer = write(argument, cache).finally(() => running.delete(key));
    running.set(key, answer);
    return answer;
  };
}
