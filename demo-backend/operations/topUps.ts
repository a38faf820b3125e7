/*
 * Sells top-ups of the driver's balance and keeps the package that his wallet buys automatically.
 * A purchase asks the bank first: a refusal changes nothing, a wish for proof hands the purchase
 * to waitForProof, and otherwise the balance grows at once.
 */
import { Failure } from '../world/Failure';
import { askBank } from '../world/bank';
import { payDebts } from '../simulator/steps';
import { topUp } from '../world/balance';
import { walletOf } from '../world/wallets';
import type { Caller, Handlers } from './Handlers';
import { paysByBalanceOnly } from './refuseStart';
import { waitForProof } from './waitingPayments';

const findPackage = ({ world }: Caller, id: number | string) => {
  const found = world.data.topUps.packages.find((candidate) => String(candidate.id) === String(id));
  if (!found) throw new Failure(404, { message: 'This package is no longer on offer.' });
  return found;
};

export const topUps: Handlers<'topUps'> = {
  getTopUp: ({ world }) => world.data.topUps.packages,

  getTopUpStatus: ({ world, accountKey }) => {
    const { packages, threshold } = world.data.topUps;
    const { automaticPackage } = walletOf(world, accountKey);
    return {
      topUpEnabled: true,
      autoTopUpEnabled: true,
      autoTopUpPackage: packages.find(({ id }) => id === automaticPackage) ?? null,
      autoTopUpThreshHold: threshold,
    };
  },

  createTopUpPurchase: (caller, id, { paymentMethodId, enableAutoTopUp }) => {
    const { world, account, accountKey } = caller;
    const topUpPackage = findPackage(caller, id);
    const answer = askBank(account, paymentMethodId);
    if (answer === 'refuses') {
      throw new Failure(402, { message: 'Your bank refused the payment.' });
    }
    if (answer === 'wants proof') {
      // The wish for automatic top-ups goes along with the waiting payment; the wallet isn't
      // changed yet. Both refusals are a 402, and only this one carries a transactionId.
      const transactionId = waitForProof(caller, topUpPackage, enableAutoTopUp);
      throw new Failure(402, { message: 'Your bank wants you to confirm.', transactionId });
    }
    // Leaving the wish out doesn't switch automatic top-ups off; that is left to
    // deleteTopUpAutoTopUp.
    if (enableAutoTopUp) walletOf(world, accountKey).automaticPackage = topUpPackage.id;
    topUp(caller, accountKey, topUpPackage);
    // Comes after topUp, so that the debts can be paid from the new balance.
    if (paysByBalanceOnly(caller)) payDebts(caller, accountKey);
    return {};
  },

  createTopUpAutoTopUp: (caller, id) => {
    // An unknown package throws before the assignment, so the earlier choice stays.
    walletOf(caller.world, caller.accountKey).automaticPackage = findPackage(caller, id).id;
    return {};
  },

  deleteTopUpAutoTopUp: ({ world, accountKey }) => {
    walletOf(world, accountKey).automaticPackage = undefined;
    return {};
  },
};
