import { randomBytes } from 'node:crypto';

import {
  PaymentProcessorTypeEnum,
  type PaymentMethodIntentResponseSchema,
} from '@/platform/backend-client';

import { Failure } from '../world/Failure';
import { nextId } from '../world/nextId';
import { settingsOf } from '../world/settingsOf';
import { walletOf } from '../world/wallets';
import type { Caller } from './Handlers';

const brands: Record<string, string> = { '4': 'visa', '5': 'mastercard', '6': 'maestro' };

/** For Stripe's kit or, with any other processor, for its page. */
export const beginCard = (caller: Caller): PaymentMethodIntentResponseSchema => {
  const { world, accountKey, country } = caller;
  const { paymentProcessor } = settingsOf(world, country).payments;
  const id = randomBytes(9).toString('hex');
  const { cardSetUps } = walletOf(world, accountKey);

  if (paymentProcessor?.type === PaymentProcessorTypeEnum.Stripe) {
    // The kit keeps the number to itself.
    cardSetUps.push({ id, number: '4242' });
    return { client_secret: `seti_${id}_secret` };
  }
  cardSetUps.push({ id });
  const redirectUrl = `${world.url}/card-processor/${id}`;
  return { redirectUrl, successUrl: `${redirectUrl}/registered`, waitForSuccessUrl: true };
};

/** Called by the processor's page with the first and the last four digits. */
export const registerCard = ({ world }: Caller, id = '', number = '') => {
  const cardSetUp = Object.values(world.data.wallets)
    .flatMap(({ cardSetUps }) => cardSetUps)
    .find((candidate) => candidate.id === id);
  if (!cardSetUp) throw new Failure(404, { message: 'This page has expired.' });
  cardSetUp.number = number;
};

/** The driver has the card once the app has sent back what it began with. */
export const addCard = (
  { world, account, accountKey }: Caller,
  { client_secret, redirectUrl }: PaymentMethodIntentResponseSchema,
) => {
  const wallet = walletOf(world, accountKey);
  const begun = wallet.cardSetUps.find(({ id }) => `${client_secret}${redirectUrl}`.includes(id));
  if (!begun?.number) throw new Failure(422, { message: 'The card was not registered.' });

  wallet.cardSetUps = wallet.cardSetUps.filter((candidate) => candidate !== begun);
  account.paymentMethods.push({
    id: nextId(account.paymentMethods),
    type: brands[begun.number[0]!] ?? 'unknown',
    name: `**** ${begun.number.slice(-4)}`,
    default: !account.paymentMethods.length,
    hasExpired: false,
  });
};
