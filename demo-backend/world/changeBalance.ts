import type { Demo } from '../server/Demo';

/** Adds an amount to an account's balance, or takes it off, and tells its apps. */
export const changeBalance = ({ world, live }: Demo, accountKey: string, difference: number) => {
  const { profile } = world.data.accounts[accountKey]!;
  const { amount = 0, currencyId = 1 } = profile.balances?.[0] ?? {};
  const balance = Math.round((Number(amount) + difference) * 100) / 100;
  profile.balances = [{ amount: balance, currencyId }];
  const currency = world.data.currencies[String(currencyId)]!;
  live.tellUser(accountKey, 'listenToBalanceChanged', { balance, currency });
};
