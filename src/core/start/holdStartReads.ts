import type { AppStore } from '../store';
import { startReads } from './startReads';

interface Held {
  argument: unknown;
  query: { isSubscribed(): boolean; unsubscribe(): void };
}

/**
 * Asks for each read as soon as it is due and keeps its answer fresh. No component does it, so that
 * the backend can answer while the first screen is being drawn. Gives the function that ends it.
 */
export function holdStartReads({ dispatch, getState, subscribe }: AppStore) {
  const held = new Map<unknown, Held>();

  const update = () => {
    for (const read of Object.values(startReads)) {
      const state = getState();
      const isDue = read.isDue(state);
      const argument = read.argumentOf(state);
      const earlier = held.get(read);
      // A logout drops answers, and with them who held them.
      if (isDue && earlier?.argument === argument && earlier?.query.isSubscribed()) continue;

      earlier?.query.unsubscribe();
      held.delete(read);
      if (isDue) held.set(read, { argument, query: dispatch(read.ask()) });
    }
  };

  update();
  const stop = subscribe(update);
  return () => {
    stop();
    held.forEach(({ query }) => query.unsubscribe());
  };
}
