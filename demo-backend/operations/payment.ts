import type { Account } from '../seeds/accounts';
import { Failure } from '../world/Failure';
import type { Handlers } from './Handlers';

const findMethod = ({ paymentMethods }: Account, id: number | string) => {
  const method = paymentMethods.find((candidate) => candidate.id === Number(id));
  if (!method) throw new Failure(404, { message: 'There is no such payment method.' });
  return method;
};

const setDefault = ({ paymentMethods }: Account, id?: number) =>
  paymentMethods.forEach((method) => {
    method.default = method.id === id;
  });

export const payment: Handlers<'payment'> = {
  getProfilePaymentMethods: ({ account }) => account.paymentMethods,
  replaceProfilePaymentMethods: () => ({}),
  createProfilePaymentMethods: () => undefined,

  updateProfilePaymentMethod: ({ account }, id) => setDefault(account, findMethod(account, id).id),

  deleteProfilePaymentMethod: ({ account }, id) => {
    const method = findMethod(account, id);
    account.paymentMethods = account.paymentMethods.filter((candidate) => candidate !== method);
    if (method.default) setDefault(account, account.paymentMethods[0]?.id);
    return account.paymentMethods;
  },

  getProfileBalanceHistory: () => ({ data: [], lastPage: 1 }),
  getPaymentTransactionByPaymentTransactionId: (_caller, id) => ({
    id,
    status: 'finalized',
    totalAmount: 0,
    currencyId: 1,
  }),
  updatePaymentTransactionCancelSca: () => undefined,
  createProfileRedeemVoucher: () => undefined,
};
