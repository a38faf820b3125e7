import { loginIsOver } from '@/platform/backend-client';

import { ofLogin, watchLogin } from '../authentication/ofLogin';
import type { CacheOperation, CacheResult } from './toCacheResult';

/** The last write about each thing that is on its way. */
const lastWrites = ofLogin(() => new Map<string, Promise<CacheResult<unknown>>>());

/** Until then a logout waits: what has its turn still to come needs the login of whoever has wanted it. */
export const whenTurnsAreOver = () => Promise.allSettled(lastWrites().values());

/**
 * Writes about the same thing wait for each other: what the driver has wanted last is done last, however
 * long an earlier press takes or is tried again.
 */
export const inTurn =
  <Argument, Answer>(
    write: CacheOperation<Argument, Answer>,
    nameThing: (argument: Argument) => string,
  ): CacheOperation<Argument, Answer> =>
  (argument, cache) => {
    const last = lastWrites();
    const thing = nameThing(argument);
    const earlier = last.get(thing);
    const isOver = watchLogin();
    const turn = (async () => {
      await earlier;
      // Nobody's wish is carried out for the next user.
      return isOver() ? { error: loginIsOver() } : write(argument, cache);
    })();
    last.set(thing, turn);
    return turn.finally(() => {
      if (last.get(thing) === turn) last.delete(thing);
    });
  };
