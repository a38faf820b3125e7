import type { StorageBackend } from './types';

/** What the device can't store, because it is full, lasts for this run. Only `keys` can fail. */
export function lastingStore(store: StorageBackend): StorageBackend {
  /** Null where a deletion has failed. */
  const unsaved = new Map<string, string | null>();

  const change = (key: string, value: string | null, write: () => void) => {
    try {
      write();
      unsaved.delete(key);
    } catch {
      unsaved.set(key, value);
    }
  };
  return {
    get(key) {
      if (unsaved.has(key)) return unsaved.get(key) ?? null;
      try {
        return store.get(key);
      } catch {
        return null;
      }
    },
    set: (key, value) => change(key, value, () => store.set(key, value)),
    delete: (key) => change(key, null, () => store.delete(key)),
    keys: () =>
      [...new Set([...store.keys(), ...unsaved.keys()])].filter((key) => unsaved.get(key) !== null),
  };
}
