/*
 * Checks the rules behind the subscription sheets: what a refusal does to a sheet, what the driver
 * can do about a plan, whether a question still holds, what an accepted change has come to, and
 * how plans are ordered. Nothing is rendered or sent. Table rows describe a subscription by its
 * differences from one base, which subscribed fills in before the function under test is called.
 */
import { RequestError, type UserSubscriptionSchema } from '@/platform/backend-client';

import { orderSubscriptionPlans } from './orderSubscriptionPlans';
import {
  getAction,
  getConsequence,
  getOutcome,
  isStillAsked,
  type ActionType,
  type Change,
} from './subscriptionActions';

/**
 * An active pre-paid plan 1 with nothing due, unless changed. The merge is shallow: { plan: { id:
 * 4 } } replaces the whole plan, so its type is gone as well, and the cast hides that.
 */
const subscribed = (changes: object) =>
  ({
    plan: { id: 1, type: 'pre-paid' },
    status: 'active',
    fees: { totalAmount: { due: 0 } },
    ...changes,
  }) as UserSubscriptionSchema;
/**
 * Meets both conditions of getConsequence: an amount above 0, without which a 404 is taken for
 * something else, and a post-paid plan, without which a 428 is.
 */
const owing = { plan: { id: 2, type: 'post-paid' }, fees: { totalAmount: { due: 12.5 } } };

/**
 * Only the status matters to these tests; the rest is there to satisfy the constructor.
 */
const answer = (status: number) =>
  new RequestError('', { method: '', url: '' }, undefined, { status, data: {} });

// The last column may be left out and then counts as true. With false, a 428 is treated as a 404,
// and as 12.5 is due the text becomes the one about billing. A 404 with nothing due falls through
// to the general answer, which closes the sheet.
test.each<[ActionType, number, object, boolean, string, canAuthenticate?: boolean]>([
  ['activate', 404, owing, true, 'unable_to_bill_when_activate_message'],
  ['renew', 404, owing, true, 'unable_to_bill_when_switch_message'],
  ['switch', 404, owing, true, 'unable_to_bill_when_switch_message'],
  ['switch', 404, {}, false, 'alerts.activation_failed'],
  ['switch', 412, {}, true, 'alerts.activation_failed'],
  ['switch', 428, owing, true, 'alerts.activation_failed'],
  ['switch', 428, owing, true, 'unable_to_bill_when_switch_message', false],
  ['renew', 428, {}, false, 'alerts.renewal_failed'],
  ['activate', 500, owing, false, 'alerts.activation_failed'],
  ['cancel', 404, owing, false, 'alerts.cancellation_failed'],
  ['cancel', 428, owing, false, 'alerts.cancellation_failed'],
  ['failed', 402, {}, true, 'payment_failed'],
])(
  '%s, answered by %d: with %j the sheet stays: %s',
  (type, status, changes, stays, text, canAuthenticate = true) => {
    // An answer that closes the sheet has no keepsSheet at all, so a missing one is read as false.
    const { keepsSheet = false, ...rest } = getConsequence(
      type,
      answer(status),
      subscribed(changes),
      canAuthenticate,
    );
    expect([keepsSheet, rest.text]).toEqual([stays, `subscriptionPlans:${text}`]);
  },
);

/**
 * Three states of the same unpaid plan: no transaction, one that the bank is working on, and one
 * whose scaMeta holds a question for the driver. The outcome table relies on telling the last two
 * apart.
 */
const unpaid = { status: 'pending', hasFailedPayment: true };
const atBank = { ...unpaid, pendingTransaction: { id: 9, status: 'pending' } };
const asked = {
  ...unpaid,
  pendingTransaction: { id: 9, status: 'pending', scaMeta: { stripeClientSecret: 'secret' } },
};

// The last two columns are the actions for his own plan and for another one.
test.each<[string, object | null, ActionType | undefined, ActionType | undefined]>([
  ['none', null, 'activate', 'activate'],
  ['active', {}, 'cancel', 'switch'],
  ['active and cancelled', { isCancelled: true }, 'renew', 'switch'],
  ['active and unpaid', { hasFailedPayment: true }, undefined, 'switch'],
  ['expired', { status: 'expired' }, 'activate', 'switch'],
  ['cancelled', { status: 'cancelled', isCancelled: true }, 'renew', 'switch'],
  ['pending', unpaid, undefined, 'switch'],
  ['suspended', { status: 'suspended' }, undefined, 'switch'],
])('with a plan that is %s the driver can do this about it, and that about others', (...row) => {
  const [, changes, own, other] = row;
  const subscription = changes && subscribed(changes);
  // The own id is passed as the string '1' although the plan holds the number 1, so the comparison
  // has to bridge the two types.
  expect([getAction('1', subscription), getAction(4, subscription)]).toEqual([own, other]);
});

/**
 * Plan 3 is missing here, so a switch to it is no longer asked. Plan 9 is missing too, but its
 * renewal still is, because findPlan falls back on the driver's own plan.
 */
const plans = [{ id: 1 }, { id: 4 }] as UserSubscriptionSchema['plan'][];

test.each<[ActionType, number, object | null | undefined, boolean]>([
  ['activate', 1, null, true],
  // Nobody knows what he has: he was signed out.
  ['activate', 1, undefined, false],
  ['activate', 1, {}, false],
  ['switch', 4, {}, true],
  ['switch', 4, { plan: { id: 4 } }, false],
  ['switch', 4, null, false],
  // It's on offer no more.
  ['switch', 3, {}, false],
  ['renew', 9, { plan: { id: 9 }, status: 'cancelled' }, true],
  ['cancel', 1, {}, true],
  ['cancel', 1, { isCancelled: true }, false],
  ['failed', 1, unpaid, true],
  ['failed', 1, {}, false],
  ['begin anew', 1, unpaid, true],
  // His bank is at work: it would be a second payment.
  ['begin anew', 1, atBank, false],
  ['begin anew', 1, null, false],
])('"%s" about plan %d is still asked with %j: %s', (type, id, changes, expected) => {
  // Lets null (no plan) and undefined (not known) through untouched, as the rules treat them
  // differently.
  const subscription = changes && subscribed(changes);
  expect(isStillAsked({ type, plan: { id, name: 'City' } }, { subscription, plans })).toBe(
    expected,
  );
});

// The same unpaid subscription is 'failed' after "begin anew" but 'done' after "failed": only a
// first payment is judged by the failure mark.
test.each<[Change, object | null | undefined, ReturnType<typeof getOutcome>]>([
  ['switch', {}, 'done'],
  ['switch', undefined, 'done'],
  ['activate', atBank, 'under way'],
  ['activate', asked, 'asked'],
  ['begin anew', unpaid, 'failed'],
  ['failed', atBank, 'under way'],
  ['failed', asked, 'under way'],
  ['failed', unpaid, 'done'],
  ['cancel', { status: 'cancelled' }, 'done'],
  ['call off', unpaid, 'done'],
])('what was accepted as "%s", with %j afterwards, is %s', (type, changes, expected) => {
  expect(getOutcome(type, changes && subscribed(changes))).toBe(expected);
});

// A plan on offer is moved and not doubled, so '2' turns 1 2 3 into 2 1 3. One that is not on
// offer is put in front: 9 with 1 2 gives 9 1 2.
test.each([
  ['', [1, 2, 3], '1 2 3'],
  [3, [1, 2, 3], '3 1 2'],
  ['2', [1, 2, 3], '2 1 3'],
  [9, [1, 2], '9 1 2'],
  [9, [], '9'],
])('who has plan "%s" sees of %j first his own', (own, offered, expected) => {
  const plans = offered.map((id) => ({ id })) as UserSubscriptionSchema['plan'][];
  const ordered = orderSubscriptionPlans(plans, own ? subscribed({ plan: { id: own } }) : null);
  expect(ordered.map(({ id }) => id).join(' ')).toBe(expected);
});
