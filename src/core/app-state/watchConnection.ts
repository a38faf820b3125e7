import { network } from '@/platform/network';

import type { AppDispatch } from '../store';
import { offline, online } from './offlineSlice';

const SETTLING_MS = 4000;

/**
 * Records whether the phone is online once its connection has been steady for a while. Gives the
 * function that ends it.
 */
export function watchConnection(dispatch: AppDispatch) {
  let timer: ReturnType<typeof setTimeout>;
  let last = '';

  const stop = network.subscribe(({ connected, reachable }) => {
    // The phone also tells of changes that don't matter here, such as a weaker signal.
    const state = `${connected} ${reachable}`;
    if (state === last) return;
    last = state;
    clearTimeout(timer);
    timer = setTimeout(() => dispatch(connected && reachable ? online() : offline()), SETTLING_MS);
  });

  return () => {
    clearTimeout(timer);
    stop();
  };
}
