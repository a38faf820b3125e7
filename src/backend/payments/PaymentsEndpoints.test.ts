/** @jest-environment node */
import { mobileSDK } from '@/core/backend-client';
import { startStoreForEach } from '@/core/start/startStore';
import '@/platform/payments';

import { PaymentProcessorService } from './PaymentProcessorService';
import { findChosen } from './paymentRules';
import { PaymentsEndpoints } from './PaymentsEndpoints';

const {
  getPaymentMethods,
  getPaymentMethodIntent,
  addNewPaymentMethod,
  setDefaultPaymentMethod,
  deletePaymentMethod,
} = PaymentsEndpoints.endpoints;

const app = startStoreForEach();
beforeEach(async () => {
  window.device.card('succeed');
  await app.signIn('full');
  await app.store.dispatch(getPaymentMethods.initiate());
});

const shown = () => getPaymentMethods.select()(app.store.getState()).data!;
const shownDefault = () => shown().find((method) => method.default)?.id;

async function addCard(
  country: string,
  paymentProcessorType: string,
  register?: (page: string) => unknown,
) {
  // The intent goes by the country that the app named last.
  await mobileSDK.settings().getSettingPayments(country);
  const { data: options } = await app.store.dispatch(getPaymentMethodIntent.initiate());
  await register?.(options!.redirectUrl!);
  app.takeAsked();
  const call = addNewPaymentMethod.initiate({ paymentProcessorType, options: options! });
  const { data: added, error } = await app.store.dispatch(call);
  await app.settled();
  return { added, error, asked: app.takeAsked() };
}

test("a card that the processor's page has registered joins the others", async () => {
  const result = await addCard('NL', 'Payhub', (page) => fetch(`${page}/registered/51234`));
  expect(result.asked).toEqual([
    'payment.createProfilePaymentMethods',
    'payment.getProfilePaymentMethods',
  ]);
  expect(shown().at(-1)).toMatchObject({ type: 'mastercard', name: '**** 1234' });
});

test.each([
  ['succeed', undefined, 4],
  ['decline', 'Card declined', 3],
  ['cancel', 'Cancelled', 3],
] as const)('a card in the field of the kit: %s', async (outcome, message, count) => {
  window.device.card(outcome);
  const { error, asked } = await addCard('DE', 'Stripe');

  expect((error as Error | undefined)?.message).toBe(message);
  expect(asked.includes('payment.createProfilePaymentMethods')).toBe(!message);
  expect(asked).toContain('payment.getProfilePaymentMethods');
  expect(shown()).toHaveLength(count);
});

test.each([
  ['by the backend', 'NL', 'Payhub', 'succeed'],
  ['by the bank', 'DE', 'Stripe', 'decline'],
] as const)(
  'a card refused %s is not added because another came meanwhile, nor when it is tried again',
  async (_, country, processor, outcome) => {
    window.device.card(outcome);
    const operation = 'payment.createProfilePaymentMethods';
    app.control.answers({ operation, answers: [{ status: 422 }], repeat: true });
    const other = { id: 95, type: 'visa', name: '**** 1881', default: false, hasExpired: false };
    app.control.changeState({ path: 'accounts.full.paymentMethods.3', value: other });
    expect((await addCard(country, processor)).error).toBeDefined();
    expect((await addCard(country, processor)).error).toBeDefined();
    expect(shown()).toHaveLength(4);
  },
);

test('a list that was read before a card was added is none any more', async () => {
  const { store, control } = app;
  const change = 'payment.updateProfilePaymentMethod';
  const read = 'payment.getProfilePaymentMethods';
  const failure = { status: 500 };
  control.answers({ operation: change, answers: [{ ...failure, hold: 'bank' }] });
  const refused = store.dispatch(setDefaultPaymentMethod.initiate(77));
  control.answers({ operation: read, answers: [failure, failure] });
  const { added } = await addCard('DE', 'Stripe');
  control.release({ hold: 'bank' });
  await refused;
  expect(shown()).toBeUndefined();

  await store.dispatch(getPaymentMethods.initiate(undefined, { forceRefetch: true }));
  expect(findChosen(shown(), added)).toBe(shown().at(-1));
  expect(shown()).toHaveLength(4);
});

test('without its secret no card is registered', async () => {
  const { error, asked } = await addCard('NL', 'Stripe');
  expect(error).toEqual(new Error('Missing client secret'));
  expect(asked).toEqual(['payment.getProfilePaymentMethods']);
});

test('a card in the field that nobody could tell of is looked for before it is stored again', async () => {
  const store = 'payment.createProfilePaymentMethods';
  const read = 'payment.getProfilePaymentMethods';
  app.control.answers({ operation: store, answers: [{ carriedOut: true, status: 504 }] });
  app.control.answers({ operation: read, answers: [{ status: 503 }] });
  expect((await addCard('DE', 'Stripe')).error).toBeTruthy();
  const { error, asked } = await addCard('DE', 'Stripe');
  expect(error).toBeUndefined();
  expect(asked).not.toContain(store);
  expect(shown()).toHaveLength(4);
});

test('a new default shows at once; refused, it gives way to the one before', async () => {
  const { store, control } = app;
  const choose = (id: number) => store.dispatch(setDefaultPaymentMethod.initiate(id));
  const operation = 'payment.updateProfilePaymentMethod';

  control.answers({ operation, answers: [{ status: 500, hold: 'bank' }] });
  const refused = choose(77);
  expect(shownDefault()).toBe(77);
  control.release({ hold: 'bank' });
  expect((await refused).error).toMatchObject({ response: { status: 500 } });
  expect(shownDefault()).toBe(41);
});

test('of two defaults chosen one after the other, the last one counts', async () => {
  const { store, control } = app;
  const operation = 'payment.updateProfilePaymentMethod';
  control.answers({ operation, answers: [{ hold: 'bank', status: 500 }] });
  const writes = [77, 90].map((id) => store.dispatch(setDefaultPaymentMethod.initiate(id)));
  expect(shownDefault()).toBe(90);
  control.release({ hold: 'bank' });
  await Promise.all(writes);
  await app.settled();
  expect(shownDefault()).toBe(90);
  expect(control.state({ path: 'accounts.full.paymentMethods.2' })).toMatchObject({
    id: 90,
    default: true,
  });
});

test('what the backend leaves after a deletion is the new list', async () => {
  app.takeAsked();
  await app.store.dispatch(deletePaymentMethod.initiate(41));
  expect(shown().map(({ id }) => id)).toEqual([77, 90]);
  expect(shownDefault()).toBe(77);
  expect(app.takeAsked()).toEqual(['payment.deleteProfilePaymentMethod']);
});

const scaMeta = { stripeClientSecret: 'secret', paymentMethodToken: 'card' };

test.each([
  ['Stripe', 'succeed', scaMeta, 'done'],
  ['Stripe', 'decline', scaMeta, ''],
  ['Stripe', 'cancel', scaMeta, ''],
  ['Stripe', 'decline', undefined, 'done'],
  ['Stripe', 'succeed', {}, 'Stripe service requires client secret and payment method token'],
  ['Payhub', 'decline', scaMeta, 'done'],
  [undefined, 'decline', scaMeta, 'done'],
] as const)('%s, %s, %j: proof for the bank ends with "%s"', async (type, outcome, meta, end) => {
  window.device.card(outcome);
  const result = PaymentProcessorService.handleSCATransaction(type, meta).then(
    () => 'done',
    (error: Error) => error.message,
  );
  expect(await result).toBe(end);
});
