/** @jest-environment node */
import { storage } from '@/platform/storage';

import { AuthStorage } from '../storage';
import { mobileSDK } from '.';
import { startBackend } from './startBackend';

const HOUR_MS = 3_600_000;

test('new and refreshed tokens are kept, but never in the key-value store', async () => {
  const backend = await startBackend();
  const first = await mobileSDK.acquireToken('full@demo.test', 'Passw0rd!');
  expect(AuthStorage.getAuthToken()).toEqual(first);
  AuthStorage.setIsAdHoc(false);
  mobileSDK.setToken(first);
  backend.control.clock({ advanceMs: HOUR_MS });

  await mobileSDK.profile().getProfile();

  const second = AuthStorage.getAuthToken()!;
  expect(second).not.toEqual(first);
  const stored = storage.keys().map((key) => `${key} ${storage.get(key)}`);
  expect(stored).toEqual(['is_ad_hoc false']);
  await backend.close();
});
