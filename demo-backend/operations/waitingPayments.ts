/*
 * Keeps payments for top-ups in the driver's wallet until his bank has answered. A payment enters
 * the list with its package, and the balance grows only when `settle` accepts the answer. Reading
 * and cancelling also take the id of a subscription fee, which lives outside the wallet and is
 * therefore looked for first.
 */
import {
  PaymentProcessorTypeEnum,
  type Identifier,
  type TopUpPackageSchema,
} from '@/platform/backend-client';

import type { Demo } from '../server/Demo';
import { Failure } from '../world/Failure';
import { topUp } from '../world/balance';
import { paymentToConfirm, settle } from '../world/bank';
import { settingsOf } from '../world/settingsOf';
import { walletOf } from '../world/wallets';
import type { Caller } from './Handlers';
import { callOffFee, findFee } from './subscriptions';

/** Gives the id under which the app asks how it went on. */
export const waitForProof = (
  { world, accountKey }: Caller,
  topUpPackage: TopUpPackageSchema,
  isAutomatic: boolean,
) => {
  const id = `top-up-${world.clock.now().getTime()}`;
  walletOf(world, accountKey).waitingPayments.push({
    topUpPackage,
    isAutomatic,
    ...paymentToConfirm(world, id, topUpPackage.price, topUpPackage.currency.id),
  });
  return id;
};

const findPayment = ({ world, accountKey }: Caller, wanted: Identifier) => {
  const found = walletOf(world, accountKey).waitingPayments.find(({ id }) => id === wanted);
  if (!found) throw new Failure(404, { message: 'There is no such payment.' });
  return found;
};

/** Once the driver has told his bank, the money comes or it never will. */
export const settleTopUp = (demo: Demo, wanted: Identifier, answer: string) => {
  // Only the id is known here, so the wallets of all accounts are searched. An unknown id changes
  // nothing and raises no error.
  for (const [account, wallet] of Object.entries(demo.world.data.wallets)) {
    const payment = wallet.waitingPayments.find(({ id }) => id === wanted);
    if (!payment || !settle(payment, answer)) continue;
    // Reached only once `settle` has accepted the answer: a refused payment must not switch on
    // automatic top-ups.
    if (payment.isAutomatic) wallet.automaticPackage = payment.topUpPackage.id;
    topUp(demo, account, payment.topUpPackage);
  }
};

export const readPayment = (caller: Caller, id: Identifier) => {
  const { world, country } = caller;
  // The fee comes first because `findPayment` throws a 404 for an id that is not in the wallet.
  const fee = findFee(caller, id);
  if (fee) return fee;
  const payment = findPayment(caller, id);
  const { paymentProcessor } = settingsOf(world, country).payments;
  // Without a kit the app asks a second time only when the driver has been to his bank.
  if (payment.hasBeenRead && paymentProcessor?.type !== PaymentProcessorTypeEnum.Stripe) {
    settleTopUp(caller, id, 'succeed');
  }
  // Set after the test above, so the first reading leaves the payment as it is and the second one
  // may settle it.
  payment.hasBeenRead = true;
  // The three fields that serve this bookkeeping stay out of the answer.
  const { topUpPackage, isAutomatic, hasBeenRead, ...transaction } = payment;
  return transaction;
};

export const cancelPayment = (caller: Caller, id: Identifier) => {
  const { world, accountKey } = caller;
  const fee = world.data.subscriptions[accountKey]?.current.pendingTransaction;
  // Compared as text, so that 12 and "12" are the same id.
  const isFee = String(fee?.id) === String(id);
  const payment = isFee ? fee! : findPayment(caller, id);
  // Only a pending payment can be called off; otherwise its status stays and the caller gets a
  // 409.
  if (payment.status !== 'pending') {
    throw new Failure(409, { message: 'This payment is settled.' });
  }
  payment.status = 'failed';
  if (isFee) callOffFee(caller);
};
