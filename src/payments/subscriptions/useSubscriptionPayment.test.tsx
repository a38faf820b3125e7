/** @jest-environment node */
import { renderHook, waitFor } from '@testing-library/react-native';

import { PaymentsEndpoints, PaymentApiTag } from '@/backend/payments';
import { setPaymentMethodIdForSubscription } from '@/backend/subscriptions';
import { createTestNavigators } from '@/core/navigation/createTestNavigators';
import { startStoreForEach } from '@/core/start/startStore';

import { useQuestionPayment } from './useSubscriptionPayment';

const app = startStoreForEach();

/**
 * Starts the hook with plan '1' for the account 'full' and lets the app settle before handing
 * anything out. The returned ask rerenders with another plan id, or with undefined for no
 * question, which is what runs the hook's cleanup between plans.
 */
async function render() {
  await app.signIn('full');
  const { Frame, navigation } = createTestNavigators(app.store, {
    Subscriptions: {},
    AddPaymentMethod: {},
    SelectPaymentForSubscription: {},
  });
  const { result, rerender } = renderHook(useQuestionPayment, {
    wrapper: Frame,
    initialProps: '1' as string | undefined,
  });
  await app.run();
  return { payment: result, ask: (planId?: string) => app.run(() => rerender(planId)), navigation };
}

const newCard = { id: 95, type: 'visa', name: '**** 1881', default: false, hasExpired: false };
/**
 * Index 3 is the fourth place of the list. This changes only what the backend would answer: the
 * store keeps its old list until something reads again.
 */
const addCard = () =>
  app.control.changeState({ path: 'accounts.full.paymentMethods.3', value: newCard });
const readMethods = () =>
  app.store.dispatch(PaymentsEndpoints.util.invalidateTags([PaymentApiTag.GetPayments]));

test('a card chosen for one plan pays for no other', async () => {
  const { payment, ask } = await render();
  await app.run(() => app.store.dispatch(setPaymentMethodIdForSubscription(77)));
  expect(payment.current.paymentId).toBe(77);
  // Going from plan '1' to '4' runs the effect's cleanup, which drops 77, so the default method 41
  // pays.
  await ask('4');
  expect(payment.current.paymentId).toBe(41);
});

test('a card that was asked for pays, also before the list shows it', async () => {
  const { payment, ask, navigation } = await render();
  await app.run(() => payment.current.askForCard());
  const { name, params } = navigation.getCurrentRoute()!;
  expect([name, params]).toEqual(['AddPaymentMethod', { type: 'plan' }]);
  addCard();
  await app.run(async () => {
    // The choice names the ids known so far instead of the new one, so 95 can be found only after
    // findPaymentId has read the list anew.
    app.store.dispatch(setPaymentMethodIdForSubscription({ notAmong: [41, 77, 90] }));
    expect(await payment.current.findPaymentId()).toBe(95);
  });
  expect(payment.current.paymentId).toBe(95);
  await ask(undefined);
  expect(payment.current.paymentId).toBe(41);
});

test('a card that he adds for something else does not pay', async () => {
  const { payment } = await render();
  addCard();
  await app.run(readMethods);
  expect(payment.current.paymentId).toBe(41);
});

test('the default method pays, also one that he has chosen on another phone', async () => {
  const { payment, ask } = await render();
  const path = 'accounts.full.paymentMethods';
  [false, true].forEach((value, index) =>
    app.control.changeState({ path: `${path}.${index}.default`, value }),
  );
  // The hook reads the methods when the plan changes, and doesn't wait for them, hence the waitFor
  // below.
  await ask('4');
  await waitFor(() => expect(payment.current.paymentId).toBe(77));
});
