import type { TFunction } from 'i18next';

import { getPaymentFailure, getPaymentNews } from './getPaymentNews';

const t = ((key: string) => key) as unknown as TFunction;
const wentWrong = 'addPaymentMethod:missing-payment-processor';

test.each([
  ['paid', null, 'success', 'session:summary.thank_you'],
  // The bank may still refuse it.
  ['pending', null, 'info', 'session:summary.pending-payment'],
  ['partially_paid', null, 'error', wentWrong],
  ['failed', 'The card is blocked.', 'error', 'The card is blocked.'],
  ['failed', null, 'error', wentWrong],
])('a payment that is %s (%s): %s, "%s"', (paymentStatus, failureReason, type, text) => {
  expect(getPaymentNews({ paymentStatus, failureReason } as never, t)).toEqual({ type, text });
});

// A message of blanks counts as none and gives way to the general text.
test.each([
  [{ status: 422, message: 'As the backend says.' }, 'As the backend says.'],
  [{ status: 407 }, 'session:start.payment-method-cannot-be-used'],
  [{ message: ' ' }, 'pay-for-session:attempt-to-pay-failed'],
  [{ code: 'ERR_OUTCOME_UNKNOWN' }, 'common:generic-error.message'],
])('%j says "%s"', (error, text) => {
  expect(getPaymentFailure(error, t)).toBe(text);
});
