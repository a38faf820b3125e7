import type { Identifier, PaymentTransactionSchema } from '@/platform/backend-client';

import type { Account } from '../seeds/accounts';
import { Failure } from './Failure';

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
export const paymentToConfirm = (id: Identifier, totalAmount: number, currencyId: Identifier) =>
  ({
    id,
    status: 'pending',
    scaMeta: { stripeClientSecret: `pi_${id}_secret`, paymentMethodToken: 'pm_card' },
    totalAmount,
    currencyId,
  }) satisfies PaymentTransactionSchema;
