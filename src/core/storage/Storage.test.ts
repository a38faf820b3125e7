import { credentials } from '@/platform/credentials';
import { storage } from '@/platform/storage';

import { AuthStorage, DEV_SERVER_KEYS, Storage, StorageKeyEnum, UserStorage } from '.';

const { AUTH_TOKEN, MAP_FILTERS, OPERATOR_COUNTRY, PROVIDER, USER_LOCALE } = StorageKeyEnum;
const TOKEN = { accessToken: 'access', refreshToken: 'refresh' };

beforeEach(() => Storage.clearAllKeys());

test.each([
  ['a number', 0],
  ['a flag', false],
  ['nothing chosen', null],
  ['a record', { plug_type: ['ccs2'] }],
])('%s comes back as it was stored', (_, value) => {
  Storage.set(MAP_FILTERS, value);
  expect(Storage.getKey(MAP_FILTERS)).toEqual(value);
});

test('an absent value deletes its key; a text that is no JSON reads as nothing', () => {
  Storage.set(MAP_FILTERS, {});
  Storage.set(MAP_FILTERS, undefined);
  expect(storage.keys()).toEqual([]);

  storage.set(MAP_FILTERS, '{"plug_type":');
  expect(Storage.getKey(MAP_FILTERS)).toBeNull();
});

test.each([
  ['the language', '["de"]', UserStorage.getUserLanguage],
  ['the filters', '"ccs2"', () => Storage.getRecord(MAP_FILTERS)],
])('%s that another version has stored in another form counts as none', (_, text, read) => {
  [USER_LOCALE, MAP_FILTERS].forEach((key) => storage.set(key, text));
  expect(read()).toBeNull();
});

test('what was never stored has a default', () => {
  expect(AuthStorage.getIsAdHoc()).toBe(false);
  expect(UserStorage.getUserShouldSeeOneSignalMessages()).toBe(true);
  UserStorage.setUserShouldSeeOneSignalMessages(false);
  expect(UserStorage.getUserShouldSeeOneSignalMessages()).toBe(false);
});

test('a reset keeps what it is told to keep; the token is kept only by name', () => {
  const fill = () => {
    AuthStorage.setAuthToken(TOKEN);
    [...DEV_SERVER_KEYS, OPERATOR_COUNTRY, PROVIDER, USER_LOCALE].forEach((key) =>
      Storage.set(key, key),
    );
  };
  fill();
  Storage.clearAllExcept([...DEV_SERVER_KEYS, OPERATOR_COUNTRY]);
  expect(storage.keys().sort()).toEqual([...DEV_SERVER_KEYS, OPERATOR_COUNTRY].sort());
  expect(AuthStorage.getAuthToken()).toBeNull();

  fill();
  Storage.clearAllExcept([AUTH_TOKEN]);
  expect(storage.keys()).toEqual([]);
  expect(AuthStorage.getAuthToken()).toEqual(TOKEN);
});

test('a listener hears the stored text until it is removed', () => {
  const listener = jest.fn();
  const remove = Storage.listener(listener);
  Storage.set(USER_LOCALE, 'nb-NO');
  remove();
  Storage.delete(USER_LOCALE);
  expect(listener.mock.calls).toEqual([[USER_LOCALE, '"nb-NO"']]);
});

// Phones remove credentials in the background.
test('a login made while the last one is still being removed survives the next start', async () => {
  const removeNow = credentials.remove;
  const removal = jest.spyOn(credentials, 'remove').mockImplementation(async (key) => {
    await Promise.resolve();
    await removeNow(key);
  });
  AuthStorage.delete(AUTH_TOKEN);
  AuthStorage.setAuthToken(TOKEN);
  await removal.mock.results[0]!.value;
  await Promise.resolve();
  removal.mockRestore();

  expect(credentials.read(AUTH_TOKEN)).toBe(JSON.stringify(TOKEN));
});

test('a full phone keeps for this run what it can not store, and its driver signed in', () => {
  jest.isolateModules(() => {
    const load = jest.requireActual;
    const device = load<typeof import('@/platform/credentials')>('@/platform/credentials');
    device.credentials.write(AUTH_TOKEN, JSON.stringify(TOKEN));
    const fail = () => {
      throw new Error('database or disk is full');
    };
    const disk = { get: fail, set: fail, delete: fail, keys: fail };
    const { lastingStore } = load<typeof import('@/platform/storage/lastingStore')>(
      '@/platform/storage/lastingStore',
    );
    const keyValueStore = load<typeof import('@/platform/storage')>('@/platform/storage');
    Object.assign(keyValueStore.storage, lastingStore(disk));

    const full = load<typeof import('.')>('.');
    full.UserStorage.setUserLanguage('de');
    full.Storage.set(PROVIDER, 'password');
    expect(full.UserStorage.getUserLanguage()).toBe('de');
    expect(full.AuthStorage.getAuthToken()).toEqual(TOKEN);

    full.Storage.clearAllExcept([PROVIDER]);
    expect(full.UserStorage.getUserLanguage()).toBeNull();
    expect(full.AuthStorage.getProvider()).toBe('password');
  });
});

test.each([
  ['a new installation forgets the credential that iOS kept', [], null],
  ['an update keeps the user signed in', [PROVIDER], TOKEN],
])('%s', (_, storedKeys, token) => {
  jest.isolateModules(() => {
    const load = jest.requireActual;
    const device = load<typeof import('@/platform/credentials')>('@/platform/credentials');
    const keyValueStore = load<typeof import('@/platform/storage')>('@/platform/storage');
    device.credentials.write(AUTH_TOKEN, JSON.stringify(TOKEN));
    storedKeys.forEach((key) => keyValueStore.storage.set(key, '"password"'));

    const nextStart = load<typeof import('.')>('.');

    expect(nextStart.AuthStorage.getAuthToken()).toEqual(token);
  });
});
