import { RequestError, type UserSubscriptionSchema } from '@/platform/backend-client';

import { orderSubscriptionPlans } from './orderSubscriptionPlans';
import { getConsequence, isFulfilled, type ActionType } from './subscriptionActions';

const subscribed = (changes: object) =>
  ({
    plan: { id: 1, type: 'pre-paid' },
    status: 'active',
    fees: { totalAmount: { due: 0 } },
    ...changes,
  }) as UserSubscriptionSchema;
const owing = { plan: { id: 2, type: 'post-paid' }, fees: { totalAmount: { due: 12.5 } } };

const answer = (status: number) =>
  new RequestError('', { method: '', url: '' }, undefined, { status, data: {} });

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
    const { keepsSheet = false, ...rest } = getConsequence(
      type,
      answer(status),
      subscribed(changes),
      canAuthenticate,
    );
    expect([keepsSheet, rest.text]).toEqual([stays, `subscriptionPlans:${text}`]);
  },
);

test.each<[ActionType, object | null, boolean]>([
  ['activate', {}, true],
  ['switch', owing, false],
  ['renew', { isCancelled: true }, false],
  ['activate', { hasFailedPayment: true }, false],
  ['activate', { status: 'pending' }, false],
  ['cancel', {}, false],
  ['cancel', { status: 'cancelled' }, true],
  ['cancel', null, true],
  ['failed', { hasFailedPayment: true }, false],
  ['failed', null, true],
])('"%s" has nothing more to ask with %j: %s', (type, changes, expected) => {
  const plan = { id: '1', name: 'City' };
  expect(isFulfilled({ type, plan }, changes && subscribed(changes))).toBe(expected);
});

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
