import { storage } from '@/platform/storage';

import { credentialMemory } from './credentialMemory';
import { StorageKeyEnum } from './StorageKeyEnum';

const { AUTH_TOKEN } = StorageKeyEnum;

export const storageInstance = storage;

// iOS keeps credentials when the app is removed: a new installation starts signed out.
if (readKeys()?.length === 0) credentialMemory.delete(AUTH_TOKEN);

const storeOf = (key: StorageKeyEnum) => (key === AUTH_TOKEN ? credentialMemory : storageInstance);

/** What the app keeps between runs, as JSON texts; the access token in the protected store only. */
export const Storage = {
  /** Null where nothing is stored, or no JSON text. */
  getKey: (key: StorageKeyEnum) => parseJson(storeOf(key).get(key)),

  // What is stored in another form, by another version of the app, counts as nothing.
  getText: <Text extends string>(key: StorageKeyEnum) => getAs<Text>('string', key),
  getNumber: <Value extends number>(key: StorageKeyEnum) => getAs<Value>('number', key),
  getFlag: (key: StorageKeyEnum) => getAs<boolean>('boolean', key),
  getRecord: <Value extends object>(key: StorageKeyEnum) => getAs<Value>('object', key),

  set(key: StorageKeyEnum, value: unknown) {
    if (value === undefined) storeOf(key).delete(key);
    else storeOf(key).set(key, JSON.stringify(value));
  },

  delete: (key: StorageKeyEnum) => storeOf(key).delete(key),

  clearAllKeys: () => Storage.clearAllExcept([]),

  clearAllExcept(keys: readonly StorageKeyEnum[]) {
    const isKept = (key: string) => keys.some((kept) => kept === key);
    (readKeys() ?? Object.values(StorageKeyEnum))
      .filter((key) => !isKept(key))
      .forEach(storageInstance.delete);
    if (!isKept(AUTH_TOKEN)) credentialMemory.delete(AUTH_TOKEN);
  },

  /** Gives the function that ends the registration. */
  listener: (callback: (key: string, text: string | null) => void) =>
    storageInstance.subscribe((key) => callback(key, storageInstance.get(key))),
};

function getAs<Value>(form: string, key: StorageKeyEnum): Value | null {
  const value = Storage.getKey(key);
  return typeof value === form ? (value as Value) : null;
}

/** Undefined while the phone can't open its store. */
function readKeys() {
  try {
    return storageInstance.keys();
  } catch {
    return undefined;
  }
}

/** Null for what is none. */
export function parseJson(text: string | null): unknown {
  if (!text) return null;
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
