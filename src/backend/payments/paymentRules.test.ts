/*
 * Feeds the rules for payment methods with bare literals cast to the schema types, so no store or
 * backend takes part. Most rules depend on their argument alone; the lookup of a newly added card
 * also remembers what it found, so the lists for it must be given in order.
 */
import type { PaymentMethodSchema } from '@/platform/backend-client';

import {
  findChosen,
  formatPaymentMethodTitle,
  isPaymentProcessorWithSdk,
  isSelectedPaymentMethodCard,
  requiresSCA,
} from './paymentRules';

// 'unknown' shows that title and kind are decided apart: its name stands alone like that of
// 'corporate', and yet it counts as a card.
test.each([
  ['visa', 'visa **** 4242', true],
  ['paypal', 'paypal **** 4242', true],
  ['unknown', '**** 4242', true],
  ['corporate', '**** 4242', false],
  ['subscription', '**** 4242', false],
])('%s: "%s", a card: %s', (type, title, isCard) => {
  expect(formatPaymentMethodTitle({ type, name: '**** 4242' } as PaymentMethodSchema)).toBe(title);
  expect(isSelectedPaymentMethodCard(type)).toBe(isCard);
});

test('a method without a name is called by its type', () => {
  const nameless = (type: string) => formatPaymentMethodTitle({ type, name: null } as never);
  expect(['paypal', 'corporate'].map(nameless)).toEqual(['paypal', 'corporate']);
});

test('a card that was added for something is the last new one, and no other that comes later', () => {
  const find = (ids: number[]) => findChosen(ids.map((id) => ({ id })) as never, chosen)?.id;
  // All four lookups share this one object, since the card found is remembered by the object's
  // identity and not by its ids.
  const chosen = { notAmong: [41, 77] };
  const fromElsewhere = 80;
  // The first list has nothing new, so nothing is remembered. In the second, 80 and 91 are new and
  // the last, 91, is remembered. The third finds 91 again in spite of 92, and in the fourth 92
  // doesn't replace the missing 91.
  const lists = [
    [41, 77],
    [41, 77, fromElsewhere, 91],
    [41, 77, 91, 92],
    [41, 77, 92],
  ];
  expect(lists.map(find)).toEqual([undefined, 91, 91, undefined]);
});

test('the balance is no card; what is not known yet is taken for one', () => {
  expect(['balance', undefined].map(isSelectedPaymentMethodCard)).toEqual([false, true]);
});

test.each([
  [undefined, false],
  [{}, false],
  [{ scaMeta: null }, false],
  [{ scaMeta: {} }, false],
  [{ scaMeta: { stripeClientSecret: 'secret' } }, true],
])('%j: the bank wants the user: %s', (transaction, isWanted) => {
  expect(requiresSCA(transaction)).toBe(isWanted);
});

test('only two processors do without a web page', () => {
  const processors = ['Stripe', 'Braintree', 'Payhub', undefined];
  expect(processors.map(isPaymentProcessorWithSdk)).toEqual([true, true, false, false]);
});
