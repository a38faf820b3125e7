/** @jest-environment node */
import { startStore } from '@/core/start/startStore';

import { PaymentsEndpoints } from '../payments';
import { getRemainingAllowance, SubscriptionsEndpoints } from '.';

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

let app: Awaited<ReturnType<typeof startStore>>;
beforeEach(async () => {
  app = await startStore();
});
afterEach(() => app.stop());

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

  await store.dispatch(cancelTransactionSCA.initiate(9));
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

  await dispatch(cancelSubscriptionPlan.initiate());
  await app.settled();
  expect(getSubscriptionSettings.select()(getState()).data?.isCancelled).toBe(true);
});

test('a failed payment is made good', async () => {
  await app.signIn('failed');
  expect((await readSubscription()).data?.hasFailedPayment).toBe(true);
  const { data } = await app.store.dispatch(payForSubscription.initiate(1300));
  expect(data).toEqual({ pendingTransaction: null });
  expect((await readSubscription()).data?.hasFailedPayment).toBe(false);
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
