/*
 * Answers a request for the caller's vouchers from his wallet, under `timeLimited`.
 */
import { walletOf } from '../world/wallets';
import type { Handlers } from './Handlers';

export const vouchers: Handlers<'vouchers'> = {
  getProfileVouchers: ({ world, accountKey }) => ({
    timeLimited: walletOf(world, accountKey).vouchers,
  }),
};
