import type { Identifier, PaymentTransactionSchema } from '@/platform/backend-client';

import type { Account } from '../seeds/accounts';
import { Failure } from './Failure';
import type { World } from './createWorld';

/** What the made-up bank says to a card goes by its last digits, as with the test cards of real ones. */
const ANSWERS: Record<string, 'refuses' | 'wants proof'> = {
  '0002': 'refuses',
  '3155': 'wants proof',
};

export const findMethod = ({ paymentMethods }: Account, id: number | string) => {
  const method = paymentMethods.find((candidate) => candidate.id === Number(id));
  if (!method) throw new Failure(404, { message: 'There is no such payment method.' });
  return method;
};

export const askBank = (account: Account, methodId: number | string) => {
  const { name, hasExpired } = findMethod(account, methodId);
  return hasExpired ? 'refuses' : (ANSWERS[name.slice(-4)] ?? 'pays');
};

/** A payment that the driver has to confirm to his bank, in the words of the processor's kit. */
export const paymentToConfirm = (
  { url }: World,
  id: Identifier,
  totalAmount: number,
  currencyId: Identifier,
) =>
  ({
    id,
    status: 'pending',
    // The browser's kit tells the bank there what the driver has answered.
    scaMeta: { stripeClientSecret: `${url}/bank/${id}`, paymentMethodToken: 'pm_card' },
    totalAmount,
    currencyId,
  }) satisfies PaymentTransactionSchema;

/** Tells whether the driver pays; nothing while he hasn't decided, or when it is settled. */
export const settle = (payment: PaymentTransactionSchema, answer: string) => {
  const isPaid = { succeed: true, decline: false }[answer];
  if (payment.status !== 'pending' || isPaid === undefined) return undefined;
  payment.status = isPaid ? 'finalized' : 'failed';
  return isPaid;
};
