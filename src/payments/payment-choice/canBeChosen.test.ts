/*
 * Runs canBeChosen over six sample methods in five situations. The names that pass are joined into
 * one string, so the order of the samples is part of what is compared.
 */
import type { PaymentMethodSchema } from '@/platform/backend-client';

import { canBeChosen } from './canBeChosen';

/**
 * The sample 'here' has expired, yet it is expected at EVSE 7: its list of assets is asked before
 * hasExpired. The ids are strings while one case passes the number 7, and the list may also be an
 * object, as in 'elsewhere'.
 */
const methods: Record<string, Partial<PaymentMethodSchema>> = {
  card: { type: 'visa' },
  expired: { type: 'visa', hasExpired: true },
  here: { type: 'corporate', eligibleAssets: ['7', '8'], hasExpired: true },
  elsewhere: { type: 'mastercard', eligibleAssets: { 0: '9' } },
  company: { type: 'corporate' },
  plan: { type: 'subscription' },
};
const everyday = { isPaymentMethodAllowed: true, isSubscriptionsEnabled: true };

test.each([
  ['an EVSE', { ...everyday, evseId: 7 }, 'card here company plan'],
  ['no EVSE', everyday, 'card elsewhere company plan'],
  ['no subscriptions', { ...everyday, isSubscriptionsEnabled: false }, 'card elsewhere company'],
  ['no cards', { ...everyday, isPaymentMethodAllowed: false, evseId: '7' }, 'here company plan'],
  [
    "another operator's EVSE",
    { ...everyday, isCrossOperator: true, isPaymentMethodAllowed: false, evseId: '7' },
    'card expired elsewhere',
  ],
])('with %s', (_, situation, expected) => {
  const offered = Object.keys(methods).filter((name) =>
    canBeChosen(methods[name] as PaymentMethodSchema, situation),
  );
  expect(offered.join(' ')).toBe(expected);
});
