import type { TopUpPackageSchema } from '@/platform/backend-client';

import { Failure } from '../world/Failure';
import { topUp } from '../world/balance';
import { paymentToConfirm } from '../world/bank';
import { walletOf } from '../world/wallets';
import type { Caller } from './Handlers';

/** Gives the id under which the app asks how it went on. */
export const waitForProof = ({ world, accountKey }: Caller, topUpPackage: TopUpPackageSchema) => {
  const id = `top-up-${world.clock.now().getTime()}`;
  walletOf(world, accountKey).waitingPayments.push({
    topUpPackage,
    ...paymentToConfirm(id, topUpPackage.price, topUpPackage.currency.id),
  });
  return id;
};

const findPayment = ({ world, accountKey }: Caller, wanted: number | string) => {
  const found = walletOf(world, accountKey).waitingPayments.find(({ id }) => id === wanted);
  if (!found) throw new Failure(404, { message: 'There is no such payment.' });
  return found;
};

export const readPayment = (caller: Caller, id: number | string) => {
  const payment = findPayment(caller, id);
  // The app asks a second time only when the driver has been to his bank.
  if (payment.status === 'pending' && payment.hasBeenRead) {
    payment.status = 'finalized';
    topUp(caller, caller.accountKey, payment.topUpPackage);
  }
  payment.hasBeenRead = true;
  const { topUpPackage, hasBeenRead, ...transaction } = payment;
  return transaction;
};

export const cancelPayment = (caller: Caller, id: number | string) => {
  const { world, accountKey } = caller;
  const subscription = world.data.subscriptions[accountKey]?.current;
  if (String(subscription?.pendingTransaction?.id) === id) subscription!.pendingTransaction = null;
  else findPayment(caller, id).status = 'failed';
};
