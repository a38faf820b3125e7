/** @jest-environment node */
import { onceKnown } from '@/core/api';
import { startStoreForEach } from '@/core/start/startStore';
import '@/platform/payments';

import { PaymentsEndpoints, selectPaymentsAtBank } from '../payments';
import { TopUpEndpoints } from '../wallet/TopUpEndpoints';
import { getRemainingAllowance, stopWaitingForFee, SubscriptionsEndpoints } from '.';

const {
  activateSubscriptionPlan,
  cancelSubscriptionPlan,
  cancelTransactionSCA,
  getBillingHistory,
  getCanUseChargingAllowance,
  getSubscriptionPlans,
  getSubscriptionSessionHistory,
  getSubscriptionSettings,
  payForSubscription,
} = SubscriptionsEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { getTopUpScaTransaction } = TopUpEndpoints.endpoints;

const app = startStoreForEach();

const words = { done: 'Thank you!', failed: 'Payment failed' };

const readAgain = { forceRefetch: true };
const readSubscription = () =>
  app.store.dispatch(getSubscriptionSettings.initiate(undefined, readAgain));

test.each([
  [100, 30.004, 70],
  [10, 12.5, -2.5],
  [12.5, 2.345, 10.15],
])('%d kWh of which %d are used leave %d', (allowance, usage, rest) => {
  expect(getRemainingAllowance(allowance, usage)).toBe(rest);
});

const path = 'subscriptions.prepaid.current.pendingTransaction';
const transaction = { id: 9, status: 'pending', totalAmount: 19.9, currencyId: 1 };

test('a subscription waits while the bank wants its payment confirmed', async () => {
  const { control, store, signIn } = app;
  await signIn('full');
  expect((await readSubscription()).data).toBeNull();

  await signIn('prepaid');
  control.changeState({ path, value: { ...transaction, scaMeta: {} } });
  expect((await readSubscription()).data?.status).toBe('active');
  const scaMeta = { stripeClientSecret: 'secret' };
  control.changeState({ path, value: { ...transaction, scaMeta } });
  expect((await readSubscription()).data).toMatchObject({ status: 'pending', plan: { id: 1 } });

  await store.dispatch(cancelTransactionSCA.initiate({ id: 9 }));
  await app.settled();
  expect(getSubscriptionSettings.select()(store.getState()).data?.status).toBe('active');
});

test('a plan is chosen, paid, used and cancelled', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  await dispatch(getPaymentMethods.initiate());
  const types = () =>
    getPaymentMethods
      .select()(getState())
      .data!.map(({ type }) => type);
  const { data: plans } = await dispatch(getSubscriptionPlans.initiate());
  expect(plans!.map(({ name }) => name)).toEqual(['City', 'Business', 'Home', 'Traveller']);

  await dispatch(activateSubscriptionPlan.initiate({ plan: 4, paymentMethod: 41 }));
  await app.settled();
  expect(types()).toContain('subscription');
  expect((await dispatch(getCanUseChargingAllowance.initiate('11'))).data).toBe(true);
  expect((await readSubscription()).data).toMatchObject({ status: 'active', plan: { id: 4 } });

  await dispatch(cancelSubscriptionPlan.initiate({}));
  await app.settled();
  expect(getSubscriptionSettings.select()(getState()).data?.isCancelled).toBe(true);
});

test('a failed payment is made good, and the plan pays for charging again', async () => {
  await app.signIn('failed');
  await app.store.dispatch(getPaymentMethods.initiate());
  await app.store.dispatch(getCanUseChargingAllowance.initiate('11'));
  expect((await readSubscription()).data?.hasFailedPayment).toBe(true);
  await app.store.dispatch(payForSubscription.initiate({ paymentMethodId: 1300, words }));
  await app.settled();
  const state = app.store.getState();
  expect(getSubscriptionSettings.select()(state).data?.hasFailedPayment).toBe(false);
  expect(getPaymentMethods.select()(state).data).toHaveLength(2);
  expect(getCanUseChargingAllowance.select('11')(state).data).toBe(true);
});

test.each([
  ['full', () => activateSubscriptionPlan.initiate({ plan: 4, paymentMethod: 41 })],
  ['failed', () => payForSubscription.initiate({ paymentMethodId: 1300, words })],
])('what is accepted for "%s" counts, though nobody can read it', async (account, ask) => {
  await app.signIn(account);
  await readSubscription();
  const operation = 'subscriptions.getSettingSubscriptions';
  app.control.answers({ operation, answers: [{ status: 503 }] });
  const { error } = await app.store.dispatch(
    ask() as ReturnType<typeof payForSubscription.initiate>,
  );
  expect(error).toBeUndefined();
  await app.settled();
  expect(getSubscriptionSettings.select()(app.store.getState()).data?.status).toBe('active');
});

test('a purchase that nobody could tell of shows in the next news', async () => {
  await app.signIn('full');
  const operation = 'subscriptions.createSubscriptionActivate';
  app.control.answers({ operation, answers: [{ carriedOut: true, status: 504 }] });
  const read = 'subscriptions.getSettingSubscriptions';
  app.control.answers({ operation: read, answers: [{}, { status: 503 }] });
  const wish = activateSubscriptionPlan.initiate({ plan: 4, paymentMethod: 41 });
  const { error } = await app.store.dispatch(wish);
  const correct = jest.fn();
  void onceKnown(error, correct);
  await app.settled();
  await readSubscription();
  expect(correct.mock.calls).toEqual([[true]]);
});

const processorType = 'Stripe';
const asksForProof = [{ id: 41, type: 'visa', name: '**** 3155', default: true }];

/** How things stand after the bank has asked the driver, and after he has tried again. */
test.each([
  ['a switch', 'postpaid', { plan: 4, paymentMethod: 41 }, [undefined, 'active 4']],
  ['a cancellation', 'postpaid', undefined, [undefined, 'cancelled 2']],
  ['a first plan', 'nocard', { plan: 1, paymentMethod: 41 }, ['pending 1']],
])('%s that the bank asks about', async (_, account, choice, outcomes) => {
  window.device.card('succeed');
  await app.signIn(account);
  app.control.changeState({ path: `accounts.${account}.paymentMethods`, value: asksForProof });
  const ask = () =>
    app.store.dispatch(
      choice
        ? activateSubscriptionPlan.initiate({ ...choice, processorType })
        : cancelSubscriptionPlan.initiate({ processorType }),
    );
  for (const outcome of outcomes) {
    const { subscription } = (await ask()).data ?? {};
    expect(subscription && `${subscription.status} ${subscription.plan.id}`).toBe(outcome);
  }
});

async function payInVain(answer: 'decline' | 'cancel') {
  window.device.card(answer);
  const wish = payForSubscription.initiate({ paymentMethodId: 41, processorType, words });
  expect((await app.store.dispatch(wish)).error).toBeDefined();
}

const CALL_OFF = 'payment.updatePaymentTransactionCancelSca';
const switches: Record<string, [(id: string) => Promise<unknown>, string]> = {
  "pays in his bank's own app": [
    (id) => fetch(`${app.url}/bank/${id}/succeed`),
    'active 4, 13 bills',
  ],
  'is refused': [() => payInVain('decline'), 'active 1, 12 bills'],
  'calls it off there': [() => payInVain('cancel'), 'active 1, 12 bills'],
  'calls it off, though its answer is lost': [
    async (id) => {
      const answers = [{ carriedOut: true, status: 504 }];
      app.control.answers({ operation: CALL_OFF, answers });
      const { error } = await app.store.dispatch(cancelTransactionSCA.initiate({ id }));
      expect(error).toBeUndefined();
    },
    'active 1, 12 bills',
  ],
};
test.each(Object.entries(switches))(
  'the fee of a new plan waits for the bank, and the driver %s',
  async (_, [answer, outcome]) => {
    await app.signIn('prepaid');
    app.control.changeState({ path: 'accounts.prepaid.paymentMethods', value: asksForProof });
    const choice = { plan: 4, paymentMethod: 41 };
    const { data } = await app.store.dispatch(activateSubscriptionPlan.initiate(choice));
    await answer(data!.subscription!.pendingTransaction!.id as string);

    const { current, bills } = app.control.state({ path: 'subscriptions.prepaid' }) as any;
    expect(`${current.status} ${current.plan.id}, ${bills.length} bills`).toBe(outcome);
    const { data: methods } = await app.store.dispatch(getPaymentMethods.initiate());
    expect(methods!.map(({ type }) => type)).toContain('subscription');
  },
);

test.each([
  ['succeed', false],
  ['decline', true],
  ['cancel', true],
] as const)('a payment that the driver has to confirm: %s', async (answer, isUnpaid) => {
  window.device.card(answer);
  await app.signIn('unconfirmed');
  await readSubscription();
  const payment = { paymentMethodId: 2100, processorType, words };
  const { error } = await app.store.dispatch(payForSubscription.initiate(payment));
  expect(!!error).toBe(isUnpaid);
  expect((await readSubscription()).data?.hasFailedPayment).toBe(isUnpaid);
});

test('while the driver is at his bank somebody waits to tell him', async () => {
  const payment = { paymentMethodId: 2100, processorType, words };
  const pay = () => app.store.dispatch(payForSubscription.initiate(payment));
  const awaited = () => selectPaymentsAtBank(app.store.getState());
  await app.signIn('unconfirmed');
  await readSubscription();

  window.device.card('decline');
  await pay();
  expect(awaited()).toEqual([]);

  window.device.card('succeed');
  const { atBank } = (await pay()).data!;
  expect(awaited()).toMatchObject([{ transactionId: atBank, ...words }]);
  const { data } = await app.store.dispatch(getTopUpScaTransaction.initiate(atBank!));
  expect(data?.status).toBe('finalized');
  expect(app.store.dispatch(stopWaitingForFee(atBank!))).toBe(false);
  expect(app.store.dispatch(stopWaitingForFee(atBank!))).toBe(true);
});

test('a payment is found for the plan that the driver has now, also after one that was lost', async () => {
  const operation = 'subscriptions.createSubscriptionPay';
  const answers = [{ status: 504 }, { carriedOut: true, status: 504 }];
  app.control.answers({ operation, answers });
  await app.signIn('failed');
  const cards = [...asksForProof, { id: 77, type: 'visa', name: '**** 4242', default: false }];
  app.control.changeState({ path: 'accounts.failed.paymentMethods', value: cards });
  await readSubscription();
  const pay = () => app.store.dispatch(payForSubscription.initiate({ paymentMethodId: 77, words }));
  expect((await pay()).error).toBeDefined();

  const choice = { plan: 4, paymentMethod: 41 };
  const { data } = await app.store.dispatch(activateSubscriptionPlan.initiate(choice));
  expect(data?.subscription).toMatchObject({ hasFailedPayment: true, plan: { id: 4 } });
  expect((await pay()).data?.subscription).toMatchObject({ status: 'active', plan: { id: 4 } });
});

test('bills are read to the end, sessions at once', async () => {
  const { dispatch } = app.store;
  await app.signIn('prepaid');
  await dispatch(getBillingHistory.initiate(1));
  const { data: bills } = await dispatch(getBillingHistory.initiate(2));
  expect(bills!.data.map(({ id }) => id)).toEqual(
    Array.from({ length: 12 }, (_, index) => 112 - index),
  );

  await app.signIn('postpaid');
  const { data: sessions } = await dispatch(getSubscriptionSessionHistory.initiate());
  expect(sessions!.map(({ isPaid }) => isPaid)).toEqual([false, true, true]);
});
