/*
 * Keeps an account's balance and its wallet history in step. Each change is stored, put at the
 * front of the history and sent to the apps. A debit can then set off a top-up, which comes back
 * through changeBalance as a credit.
 */
import type { BalanceHistorySchema, TopUpPackageSchema } from '@/platform/backend-client';

import type { Demo } from '../server/Demo';
import { walletOf } from './wallets';

/** Adds an amount to an account's balance, or takes it off, and tells its apps. */
export const changeBalance = (
  demo: Demo,
  account: string,
  difference: number,
  details: Pick<BalanceHistorySchema, 'note' | 'receiptUrl'>,
) => {
  const { data, clock } = demo.world;
  const { profile } = data.accounts[account]!;
  const { amount = 0, currencyId = 1 } = profile.balances?.[0] ?? {};
  // Rounds to hundredths, so that 0.1 and 0.2 make 0.3.
  const balance = Math.round((Number(amount) + difference) * 100) / 100;
  const currency = data.currencies[String(currencyId)]!;

  profile.balances = [{ amount: balance, currencyId }];
  walletOf(demo.world, account).operations.unshift({
    timestamp: clock.now().toISOString(),
    amount: Math.abs(difference),
    currency,
    operationType: difference < 0 ? 'debit' : 'credit',
    ...details,
  });
  demo.live.tellUser(account, 'listenToBalanceChanged', { balance, currency });
  // Only a debit leads here; the credit of the top-up that may follow doesn't ask for another.
  if (difference < 0) topUpAutomatically(demo, account, balance);
};

export const topUp = (demo: Demo, account: string, { price, bonus }: TopUpPackageSchema) => {
  // Counted before the new entry is added, so the first operation of a wallet gets number 1.
  const number = walletOf(demo.world, account).operations.length + 1;
  changeBalance(demo, account, price + (bonus ?? 0), {
    note: 'Top up',
    receiptUrl: `${demo.world.url}/documents/receipts/top-up-${number}.pdf?signature=demo`,
  });
};

const topUpAutomatically = (demo: Demo, account: string, balance: number) => {
  const { packages, threshold } = demo.world.data.topUps;
  const { automaticPackage } = walletOf(demo.world, account);
  const wanted = packages.find(({ id }) => id === automaticPackage);
  // A balance just at the threshold is topped up too; without a matching package nothing happens.
  if (wanted && balance <= Number(threshold)) topUp(demo, account, wanted);
};
