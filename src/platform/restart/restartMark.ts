import { storage } from '../storage';

const KEY = 'restart.mark';

let note = '';

/** Tells a run that the app has started itself, and what the last run has left for it. */
export const restartMark = {
  leave: (text: string) => {
    note = text;
  },
  set: () => storage.set(KEY, note),
  /** Null in a run that began otherwise. */
  take() {
    const found = storage.get(KEY);
    storage.delete(KEY);
    // The next run may start itself as well.
    note = found ?? '';
    return found;
  },
};
