import { storage } from '../storage';

const KEY = 'restart.mark';

/** After a restart of its own the app is still told the link that once started it. */
export const restartMark = {
  set: () => storage.set(KEY, '1'),
  /** Whether this run began so. */
  take() {
    const isSet = storage.get(KEY) !== null;
    storage.delete(KEY);
    return isSet;
  },
};
