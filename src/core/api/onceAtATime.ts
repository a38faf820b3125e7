import { ofLogin } from '../authentication/ofLogin';
import type { CacheOperation, CacheResult } from './toCacheResult';

/**
 * For writes that must not be done twice. A second press can come before the screen shows that the first
 * one counts: it gets the same answer.
 */
export function onceAtATime<Argument, Answer>(
  write: CacheOperation<Argument, Answer>,
): CacheOperation<Argument, Answer> {
  // The next driver's same press is a wish of his own.
  const runningWrites = ofLogin(() => new Map<string, Promise<CacheResult<Answer>>>());
  return (argument, cache) => {
    const running = runningWrites();
    const key = JSON.stringify(argument);
    const earlier = running.get(key);
    if (earlier) return earlier;
    const answer = write(argument, cache).finally(() => running.delete(key));
    running.set(key, answer);
    return answer;
  };
}
