/*
 * Redeems a voucher once, either as balance right away or as a credit in the wallet that expires.
 */
import { Failure } from '../world/Failure';
import { changeBalance } from '../world/balance';
import { walletOf } from '../world/wallets';
import type { Caller } from './Handlers';

const DAY_MS = 24 * 60 * 60 * 1000;

export const redeemVoucher = (caller: Caller, code: string) => {
  const { world, accountKey } = caller;
  // Looks at own keys only, so a code such as toString doesn't find an inherited member.
  const voucher = Object.hasOwn(world.data.vouchers, code) && world.data.vouchers[code];
  if (!voucher) throw new Failure(404, { message: 'There is no such voucher.' });
  if (voucher.isRedeemed) throw new Failure(409, { message: 'This voucher has been used.' });
  // Marked in the world's data, so the code is used up for all accounts.
  voucher.isRedeemed = true;

  const { amount, daysToUse } = voucher;
  // Without a number of days the amount doesn't expire and goes to the balance.
  if (!daysToUse) {
    changeBalance(caller, accountKey, amount, { note: `Voucher ${code}` });
    return;
  }
  // The expiry counts from the world's clock: 30 days add 2,592,000,000 ms to now.
  walletOf(world, accountKey).vouchers.push({
    id: code,
    totalAmount: amount,
    remainingAmount: amount,
    expiryDate: new Date(world.clock.now().getTime() + daysToUse * DAY_MS).toISOString(),
    currency: world.data.currencies['1']!,
  });
};
