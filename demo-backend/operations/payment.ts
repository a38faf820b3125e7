/*
 * Manages the driver's payment methods and shows his balance history; cards, vouchers and waiting
 * payments are passed on to their own modules. The methods live on the account, while the history
 * comes from the wallet under the account key.
 */
import { randomUUID } from 'node:crypto';

import type { Account } from '../seeds/accounts';
import { findMethod } from '../world/bank';
import { pageOf } from '../world/pageOf';
import { walletOf } from '../world/wallets';
import type { Handlers } from './Handlers';
import { addCard, beginCard } from './cardSetUps';
import { redeemVoucher } from './redeemVoucher';
import { cancelPayment, readPayment } from './waitingPayments';

/**
 * Writes the flag on all methods, so choosing one also clears the previous default.
 */
const setDefault = ({ paymentMethods }: Account, id?: number) =>
  paymentMethods.forEach((method) => {
    method.default = method.id === id;
  });

export const payment: Handlers<'payment'> = {
  getProfilePaymentMethods: ({ account }) => account.paymentMethods,
  replaceProfilePaymentMethods: beginCard,
  createProfilePaymentMethods: addCard,

  // The id may be text, but setDefault compares strictly, so it gets the id of the method found.
  updateProfilePaymentMethod: ({ account }, id) => setDefault(account, findMethod(account, id).id),

  deleteProfilePaymentMethod: ({ account }, id) => {
    const method = findMethod(account, id);
    account.paymentMethods = account.paymentMethods.filter((candidate) => candidate !== method);
    // A deleted default passes to the first method left. With none left the id is undefined and
    // there is nothing to mark.
    if (method.default) setDefault(account, account.paymentMethods[0]?.id);
    return account.paymentMethods;
  },

  getProfileBalanceHistory({ world, accountKey }, page, limit) {
    const { data, ...rest } = pageOf(walletOf(world, accountKey).operations, page, limit);
    // Each answer signs the addresses anew.
    const sign = (url?: string | null) => url?.replace(/signature=.*/, `signature=${randomUUID()}`);
    // Copies the entries, so the wallet keeps its own addresses.
    return { ...rest, data: data.map((one) => ({ ...one, receiptUrl: sign(one.receiptUrl) })) };
  },

  getPaymentTransactionByPaymentTransactionId: readPayment,
  updatePaymentTransactionCancelSca: cancelPayment,

  createProfileRedeemVoucher: (caller, { voucher }) => redeemVoucher(caller, voucher),
};
