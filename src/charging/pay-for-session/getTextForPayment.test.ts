/*
 * Checks heading and message for each reason why money is due, and the sum that counts as partly
 * paid. Each case names only its differences from one common situation, a failed payment that a
 * card may settle.
 */
import type { TFunction } from 'i18next';

import { getPartPaid, getTextForPayment } from './getTextForPayment';

/**
 * Appends the amount to the key, so an expected text with an amount proves that it was passed on.
 * The default covers calls without options.
 */
const t = ((key: string, { amount_due = '' } = {}) => key + amount_due) as unknown as TFunction;

/**
 * The due amount begins with a blank because `t` joins it straight to the key.
 */
const situation = {
  t,
  paymentStatus: 'failed',
  allowPaymentMethod: true,
  amountDueFormatted: ' 5.00 EUR',
  amountPaidFormatted: '15.00 EUR',
  isScaRequired: false,
  hasPaidPartially: false,
};
const partlyPaid = { paymentStatus: 'partially_paid', hasPaidPartially: true };

// Where only the balance is taken, a bank's demand changes nothing.
test.each([
  ['a refused card', {}, 'title', ['pay-for-session:description']],
  [
    'a bank that asks',
    { isScaRequired: true, failureReason: 'Confirm' },
    'sca-title',
    ['Confirm', 'pay-for-session:sca-description'],
  ],
  [
    'a part that is paid',
    { ...partlyPaid, isScaRequired: true },
    'sca-title',
    ['pay-for-session:partially-paid', 'session:summary.amount-paid 15.00 EUR'],
  ],
  [
    'an operator who takes the balance only',
    { allowPaymentMethod: false, isScaRequired: true },
    'balance-title',
    ['pay-for-session:balance-description 5.00 EUR'],
  ],
  [
    'a balance that was used up',
    { allowPaymentMethod: false, stopReason: 'balance_exceeded', failureReason: 'Empty' },
    'session-stopped',
    ['session:summary.balance_exceeded', 'Empty', 'pay-for-session:balance-description 5.00 EUR'],
  ],
  ['another end', { stopReason: 'time_limit' }, 'title', ['pay-for-session:description']],
])('%s', (_, differences, heading, paragraphs) => {
  expect(getTextForPayment({ ...situation, ...differences })).toEqual({
    headerText: `pay-for-session:${heading}`,
    message: paragraphs.join('\n\n'),
  });
});

// A missing total counts as 0, so 5 due give -5 paid, which is no part.
test.each([
  [20, 5, 15, true],
  [20, 20, 0, false],
  [20, 0, 20, false],
  [null, 5, -5, false],
])('of %s are %s due: %s paid, a part: %s', (total, due, amountPaid, hasPaidPartially) => {
  const session = { totalAmount: total, amountDue: due } as never;
  expect(getPartPaid(session)).toEqual({ amountPaid, hasPaidPartially });
});
