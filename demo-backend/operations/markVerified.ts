/*
 * Stamps an account's e-mail or phone as verified at the world's time, then tells its live
 * listeners. The account must exist, or reading its profile throws.
 */
import type { ResendVerifyTypeEnum } from '@/platform/backend-client';

import type { LiveUpdates } from '../server/createLiveUpdates';
import type { World } from '../world/createWorld';

export const markVerified = (
  world: World,
  live: LiveUpdates,
  account: string,
  type: ResendVerifyTypeEnum,
) => {
  world.data.accounts[account]!.profile[`${type}_verified_at`] = world.clock.now().toISOString();
  live.tellUser(account, 'listenToVerificationProfileComplete', { type });
};
