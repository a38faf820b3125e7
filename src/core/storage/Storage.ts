import { storage } from '@/platform/storage';

import { credentialMemory } from './credentialMemory';
import { StorageKeyEnum } from './StorageKeyEnum';

const { AUTH_TOKEN } = StorageKeyEnum;

export const storageInstance = storage;

// iOS keeps credentials when the app is removed: a new installation starts signed out.
if (!storageInstance.keys().length) credentialMemory.delete(AUTH_TOKEN);

const storeOf = (key: StorageKeyEnum) => (key === AUTH_TOKEN ? credentialMemory : storageInstance);

/** What the app keeps between runs, as JSON texts; the access token in the protected store only. */
export const Storage = {
  /** Null where nothing is stored, or no JSON text. */
  getKey: <Value>(key: StorageKeyEnum): Value | null => parse(storeOf(key).get(key)),

  set(key: StorageKeyEnum, value: unknown) {
    if (value === undefined) storeOf(key).delete(key);
    else storeOf(key).set(key, JSON.stringify(value));
  },

  delete: (key: StorageKeyEnum) => storeOf(key).delete(key),

  clearAllKeys: () => Storage.clearAllExcept([]),

  clearAllExcept(keys: readonly StorageKeyEnum[]) {
    const isKept = (key: string) => keys.some((kept) => kept === key);
    storageInstance
      .keys()
      .filter((key) => !isKept(key))
      .forEach(storageInstance.delete);
    if (!isKept(AUTH_TOKEN)) credentialMemory.delete(AUTH_TOKEN);
  },

  /** Gives the function that ends the registration. */
  listener: (callback: (key: string, text: string | null) => void) =>
    storageInstance.subscribe((key) => callback(key, storageInstance.get(key))),
};

function parse(text: string | null) {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
