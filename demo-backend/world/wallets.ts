/*
 * Gives an account's wallet, creating and storing it when first asked.
 */
import { createWallet } from '../seeds/wallets';
import type { World } from './createWorld';

export const walletOf = ({ data }: World, account: string) =>
  (data.wallets[account] ??= createWallet());
