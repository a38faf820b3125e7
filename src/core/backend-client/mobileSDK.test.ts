/** @jest-environment node */
import { storage } from '@/platform/storage';

import { AuthStorage, StorageKeyEnum } from '../storage';
import { mobileSDK } from '.';
import { startBackend } from './startBackend';

/**
 * Moving the demo backend's clock on by this much makes the client renew its token with the next
 * request.
 */
const HOUR_MS = 3_600_000;

test('a renewed token is kept as long as the login is, but never in the key-value store', async () => {
  const backend = await startBackend();
  const first = await mobileSDK.acquireToken('full@demo.test', 'Passw0rd!');
  AuthStorage.setAuthToken(first);
  // Gives the key-value store one entry, so that the check below finds something there and still
  // no token.
  AuthStorage.setIsAdHoc(false);
  mobileSDK.setToken(first);
  backend.control.clock({ advanceMs: HOUR_MS });

  await mobileSDK.profile().getProfile();

  const second = AuthStorage.getAuthToken()!;
  expect(second).not.toEqual(first);
  // Keys together with values, so a token would be noticed under whatever name it was stored.
  const stored = storage.keys().map((key) => `${key} ${storage.get(key)}`);
  expect(stored).toEqual(['is_ad_hoc false']);

  // With no stored login keepRenewedToken drops the renewed token, though the client's own request
  // still goes through.
  AuthStorage.delete(StorageKeyEnum.AUTH_TOKEN);
  backend.control.clock({ advanceMs: HOUR_MS });
  await mobileSDK.profile().getProfile();
  expect(AuthStorage.getAuthToken()).toBeNull();
  await backend.close();
});
