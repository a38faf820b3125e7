import type { BaseQueryApi } from '@reduxjs/toolkit/query';

import type { UpdateProfileSchema } from '@/platform/backend-client';

import { inTurn } from '../api/inTurn';
import { toCacheResult } from '../api/toCacheResult';
import { mobileSDK } from './index';

const write = inTurn(
  (changes: UpdateProfileSchema) => toCacheResult(() => mobileSDK.profile().updateProfile(changes)),
  () => 'profile',
);

/** Whatever changes it: the driver's last word is the last one that the backend hears. */
export async function writeProfile(changes: UpdateProfileSchema) {
  const result = await write(changes, {} as BaseQueryApi);
  if ('data' in result) return result.data;
  throw result.error;
}
