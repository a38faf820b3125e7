/** @jest-environment node */
import { isOutcomeUnknown, onceKnown } from '@/core/api';
import { endOfLogin } from '@/core/authentication/ofLogin';
import { mobileSDK } from '@/core/backend-client';
import { skipWaits, startStoreForEach } from '@/core/start/startStore';
import { Storage, StorageKeyEnum } from '@/core/storage';
import type { BalanceHistorySchema } from '@/platform/backend-client';

import { PaymentProcessorService, PaymentsEndpoints } from '../payments';
import { ProfileEndpoints } from '../profile';
import {
  HistoryEndpoints,
  isPaid,
  isSettled,
  takeUpPurchase,
  TopUpEndpoints,
  VouchersEndpoints,
} from '.';

const { getBalanceHistory } = HistoryEndpoints.endpoints;
const { getPaymentSettings } = PaymentsEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getProfileVouchers, redeemVoucher } = VouchersEndpoints.endpoints;
const {
  cancelScaTransaction,
  createAutoTopUp,
  createTopUpPurchase,
  disableAutoTopUp,
  getTopUpPackages,
  getTopUpScaTransaction,
  getTopUpStatus,
} = TopUpEndpoints.endpoints;

const app = startStoreForEach();

/**
 * Selecting page 1 gives the whole list: after three pages have been read, all their operations
 * are found here. It throws if nothing has been read yet.
 */
const history = () => getBalanceHistory.select(1)(app.store.getState()).data!.data;
const balance = () => getProfile.select()(app.store.getState()).data!.balances![0]!.amount;

// Operations are added while the driver scrolls. Each one moves the others down by one, so the
// last operation of a page comes again as the first of the next. The merged list must drop these
// repeats.
test('the history of the balance grows to its end, each operation once', async () => {
  const { dispatch } = app.store;
  await app.signIn('history');
  for (const page of [1, 2, 3]) {
    const { data } = await dispatch(getBalanceHistory.initiate(page));
    expect(data!.lastPage).toBe(3);
    // Pushes the last one of each page to the next.
    const path = 'wallets.history.operations';
    const [newest, ...others] = app.control.state({ path }) as BalanceHistorySchema[];
    // A copy with a new time counts as another operation, because the time is part of the key by
    // which `getBalanceHistory` tells them apart.
    const next = { ...newest!, timestamp: new Date().toISOString() };
    app.control.changeState({ path, value: [next, newest, ...others] });
  }
  // 27 different times show that nothing got lost, and a length of 27 that nothing is there twice.
  // The added operations sit in front of page 1, which had been read already, and don't count.
  expect(new Set(history().map(({ timestamp }) => timestamp)).size).toBe(27);
  expect(history()).toHaveLength(27);
});

/**
 * Buys package 5, which costs 10 and brings 12. `words` has to be there for the purchase to be
 * kept in storage. `isMeant` stands for a driver who was asked and wants another one.
 */
const buy = (paymentMethodId: number, enableAutoTopUp = false, isMeant = false) =>
  app.store.dispatch(
    createTopUpPurchase.initiate({
      topUpId: 5,
      payload: { paymentMethodId, enableAutoTopUp },
      words: { done: 'Bought', failed: 'Not bought' },
      isMeant,
    }),
  );

test('a package with its bonus is on the balance and in its history at once', async () => {
  const { dispatch } = app.store;
  await app.signIn('full');
  const { data: packages } = await dispatch(getTopUpPackages.initiate());
  expect(packages!.map(({ price, bonus }) => price + bonus!)).toEqual([20, 10, 12]);
  // Invalidated tags make RTK Query read again what somebody subscribes to, so the profile and the
  // history are subscribed to before the purchase.
  await dispatch(getProfile.initiate());
  await dispatch(getBalanceHistory.initiate(1));

  expect((await buy(41)).data).toEqual({ topUpId: 5 });
  await app.settled();
  // The 10 from before and the 12 of the package.
  expect(balance()).toBe(22);
  expect(history()[0]).toMatchObject({ amount: 12, operationType: 'credit' });
});

/** Gives the transaction that waits for the bank. */
async function buyWithQuestion(enableAutoTopUp = false) {
  // With this name the purchase by method 77 is refused, and the refusal carries the
  // `transactionId`.
  app.control.changeState({ path: 'accounts.full.paymentMethods.1.name', value: '**** 3155' });
  const { error } = await buy(77, enableAutoTopUp);
  return (error as any).response.data.transactionId as string;
}
/**
 * The status changes at the bank, outside the store, so a cached answer would still say pending.
 */
const readTransaction = async (id: string) =>
  (await app.store.dispatch(getTopUpScaTransaction.initiate(id, { forceRefetch: true }))).data!;

// Package 5 turns a balance of 10 into 22 once the bank agrees, otherwise it stays at 10.
// Cancelling at the bank leaves the transaction pending.
test.each([
  ['succeed', 'finalized', 22],
  ['decline', 'failed', 10],
  ['cancel', 'pending', 10],
] as const)('the driver lets his bank %s: %s', async (answer, status, amount) => {
  const { dispatch } = app.store;
  await app.signIn('full');
  await dispatch(getPaymentSettings.initiate('DE'));
  const id = await buyWithQuestion(true);
  const { scaMeta, ...asked } = await readTransaction(id);
  // The bank is asked for the price of 10, without the bonus of 2.
  expect(asked).toMatchObject({ status: 'pending', totalAmount: 10 });

  // The answer has to be set before `completePayment` asks for it.
  window.device.card(answer);
  await PaymentProcessorService.completePayment('Stripe', scaMeta);
  expect((await readTransaction(id)).status).toBe(status);
  await dispatch(getProfile.initiate());
  expect(balance()).toBe(amount);
  const { data } = await dispatch(getTopUpStatus.initiate());
  // The purchase was made with `enableAutoTopUp`, but the package is set for automatic top-ups
  // only where the payment went through.
  expect(data?.autoTopUpPackage?.id).toBe(status === 'finalized' ? 5 : undefined);

  // A pending transaction can still be called off. One that is finalized or failed answers with
  // 409.
  const { error } = await dispatch(cancelScaTransaction.initiate(id));
  expect((error as any)?.response.status).toBe(status === 'pending' ? undefined : 409);
});

// `TOP_UP_CHANGES` is a plain list of tags, so it is invalidated after an error as well, unlike
// tags wrapped in `afterSuccess`.
test('a refused purchase has the balance read again all the same', async () => {
  const { dispatch } = app.store;
  await app.signIn('full');
  await dispatch(getProfile.initiate());
  await dispatch(getBalanceHistory.initiate(1));
  app.control.answers({ operation: 'topUps.createTopUpPurchase', answers: [{ status: 500 }] });
  // Empties the list of requests, so the first reads above don't count.
  app.takeAsked();
  await buy(41);
  await app.settled();
  expect(app.takeAsked()).toEqual(
    expect.arrayContaining(['profile.getProfile', 'payment.getProfileBalanceHistory']),
  );
});

test('automatic top-ups are switched on for a package, and off however long it takes', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  expect((await dispatch(createAutoTopUp.initiate(5))).data).toEqual({ topUpId: 5 });
  const { data } = await dispatch(getTopUpStatus.initiate());
  expect(data).toMatchObject({ autoTopUpPackage: { id: 5 }, autoTopUpThreshHold: '10' });

  const failure = { status: 500 };
  const operation = 'topUps.deleteTopUpAutoTopUp';
  // `insist` has to outlast five failures in a row. `skipWaits` spares the test the pauses between
  // the tries.
  app.control.answers({ operation, answers: Array(5).fill(failure) });
  const result = await skipWaits(() => dispatch(disableAutoTopUp.initiate()));
  expect(result.error).toBeUndefined();
  await app.settled();
  expect(getTopUpStatus.select()(getState()).data?.autoTopUpPackage).toBeNull();
});

test('one voucher adds to the balance, another has to be used in time', async () => {
  const { dispatch } = app.store;
  await app.signIn('history');
  const redeem = (voucher: string) => dispatch(redeemVoucher.initiate({ voucher }));
  await redeem('GIFT10');
  await redeem('GIFT20');
  expect((await redeem('GIFT5')).error).toMatchObject({ response: { status: 409 } });

  const { data: vouchers } = await dispatch(getProfileVouchers.initiate());
  expect(vouchers!.timeLimited).toMatchObject([{ remainingAmount: 20 }]);
  await dispatch(getBalanceHistory.initiate(1));
  // GIFT10 is the newest operation although GIFT20 was redeemed after it: a time-limited voucher
  // leaves none in the history.
  expect(history()[0]).toMatchObject({ amount: 10, note: 'Voucher GIFT10' });
});

const HISTORY = 'payment.getProfileBalanceHistory';
const BUY = 'topUps.createTopUpPurchase';
/**
 * Counts the requests that reached the backend, including those answered with an error. A press
 * that is turned away on the phone doesn't show here.
 */
const purchases = () => app.control.log().filter(({ operation }) => operation === BUY);
const unread = { status: 500 };

// The first history answer goes to the read before the purchase, the following ones to the looks
// after it. One failure thus leaves nothing to compare with, two also spoil the first look, and
// nine outlast the repeated looks.
test.each([
  ['while the history can not be read', [unread, unread]],
  ['with nothing to compare', [unread]],
  ['for as long as anybody has tried', Array(9).fill(unread)],
])('after a purchase that nobody knows of, %s, only who was asked buys again', async (_, reads) => {
  await app.signIn('full');
  await app.store.dispatch(getTopUpPackages.initiate());
  app.control.answers({ operation: HISTORY, answers: reads });
  // The backend carries the purchase out, but its answer is lost.
  app.control.answers({ operation: BUY, answers: [{ carriedOut: true, status: 504 }] });
  for (let press = 0; press < 3; press++) {
    expect(isOutcomeUnknown((await buy(41)).error)).toBe(true);
  }
  // Three presses, one request: the second and third were stopped by the doubt about the first.
  expect(purchases()).toHaveLength(1);
  // With `isMeant` the doubt no longer stops the purchase, so a second request goes out.
  expect((await buy(41, false, true)).data).toEqual({ topUpId: 5 });
  expect(purchases()).toHaveLength(2);
});

// Both cases end with a stored purchase that has no `before`. In the first the read before the
// purchase fails. In the second it succeeds, but the voucher makes `losePurchase` drop the list.
test.each([
  ['with nothing to compare', [unread, unread], false],
  ['and a voucher', [{}, unread, unread], true],
])(
  'a purchase that nobody knows of, %s, is asked about also after a restart',
  async (_, reads, hasVoucher) => {
    await app.signIn('full');
    await app.store.dispatch(getTopUpPackages.initiate());
    app.control.answers({ operation: HISTORY, answers: reads });
    app.control.answers({ operation: BUY, answers: [{ carriedOut: true, status: 504 }] });
    await buy(41);
    if (hasVoucher) await app.store.dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }));
    // Stands for the restart: what is held in memory for the login goes, the stored purchase
    // stays.
    endOfLogin();
    const tell = jest.fn();
    await takeUpPurchase(tell);
    // Without `before` nothing can be told, so `takeUpPurchase` just renews the doubt, and the
    // next press is stopped by it.
    expect(tell).not.toHaveBeenCalled();
    expect(isOutcomeUnknown((await buy(41)).error)).toBe(true);
    expect(purchases()).toHaveLength(1);
  },
);

test('a voucher of the same sum is not taken for a purchase that nobody knows of', async () => {
  await app.signIn('full');
  const path = 'topUps.packages.2.bonus';
  // Without its bonus the package brings 10, just as GIFT10 does. This has to happen before the
  // packages are read, because the sum is taken from the cached list.
  app.control.changeState({ path, value: 0 });
  await app.store.dispatch(getTopUpPackages.initiate());
  // Not carried out this time, so a credit of 10 can come from the voucher alone.
  app.control.answers({ operation: BUY, answers: [{ status: 504 }] });
  // Neither after the purchase nor before the voucher.
  app.control.answers({ operation: HISTORY, answers: [{}, unread, unread] });
  await buy(41);
  expect((await app.store.dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }))).data).toBe(true);
  // If the voucher's credit were taken for the purchase, this press would be told of a success.
  expect(isOutcomeUnknown((await buy(41)).error)).toBe(true);
});

// Both requests are under way at once and the purchase ends first. Its new credit of 12 must not
// turn the voucher's error into a success.
test.each([404, 504])(
  'a voucher answered with %i is not redeemed by a purchase',
  async (status) => {
    const { control, store } = app;
    // Starts a request, waits until the backend has it, and gives a function that lets it end.
    const hold = async (operation: string, request: () => Promise<any>, answer: object) => {
      control.answers({ operation, answers: [{ hold: operation, ...answer }] });
      const result = request();
      // The request goes out some steps after the dispatch, as the credits are read first.
      // `setImmediate` lets that work go on between two looks at the log.
      while (!control.log().some((entry) => entry.operation === operation)) {
        await new Promise(setImmediate);
      }
      // A function, not the promise itself: an async function that returned `result` would wait
      // for it, and the request can't end before it is released.
      return () => {
        control.release({ hold: operation });
        return result;
      };
    };
    await app.signIn('full');
    const endPurchase = await hold('topUps.createTopUpPurchase', () => buy(41), {});
    const redeem = () => store.dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }));
    const endVoucher = await hold('payment.createProfileRedeemVoucher', redeem, { status });
    expect((await endPurchase()).data).toEqual({ topUpId: 5 });
    expect((await endVoucher()).error).toMatchObject({ response: { status } });
  },
);

test('money from elsewhere says nothing of a lost voucher, and its next press redeems it', async () => {
  const { dispatch } = app.store;
  await app.signIn('full');
  const redeem = () => dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }));
  const operation = 'payment.createProfileRedeemVoucher';
  // Lost and not carried out, so the voucher can still be redeemed.
  app.control.answers({ operation, answers: [{ status: 504 }] });
  const correct = jest.fn();
  void onceKnown((await redeem()).error, correct);
  // With another phone.
  await mobileSDK.topUps().createTopUpPurchase(5, { paymentMethodId: 41, enableAutoTopUp: false });
  // Reading page 1 passes its credits on as news, among them the 12 bought with the other phone.
  // They must not settle the voucher.
  await dispatch(getBalanceHistory.initiate(1));
  expect(correct).not.toHaveBeenCalled();
  expect((await redeem()).data).toBe(true);
  // Page 1 is cached from before the second press, so it has to be read anew to show the voucher's
  // 10.
  await dispatch(getBalanceHistory.initiate(1, { forceRefetch: true }));
  expect(history().map(({ amount }) => amount)).toEqual(expect.arrayContaining([10, 12]));
});

test('a voucher that was redeemed while nobody could tell is not called used', async () => {
  await app.signIn('full');
  const redeem = () => app.store.dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }));
  const operation = 'payment.createProfileRedeemVoucher';
  app.control.answers({ operation, answers: [{ carriedOut: true, status: 504 }] });
  // The first answer serves the read before the voucher, the second spoils the look after it. So
  // the first press can't tell, though the voucher has been redeemed.
  const answers = [{}, { status: 503 }];
  app.control.answers({ operation: 'vouchers.getProfileVouchers', answers });
  expect((await redeem()).error).toBeDefined();
  expect((await redeem()).data).toBe(true);
});

// Until 40 seconds after the purchase a missing credit counts as unknown and is looked for again.
// At an age of 0 this takes three looks. At 60 seconds the first look already decides.
test.each([
  ['has just been sent', 0, 3],
  ['was sent a while ago', 60_000, 1],
])(
  'a purchase that %s when the app ended is not called a failure too early',
  async (_, age, looks) => {
    await app.signIn('full');
    // An empty `before` is still a list to compare with, unlike a missing one: every credit would
    // be new. None of 12 comes, so the driver hears of a failure.
    const purchase = { once: 'top-up', at: Date.now() - age, before: [], sum: 12 };
    Storage.set(StorageKeyEnum.OPEN_PURCHASE, purchase);
    app.takeAsked();
    const tell = jest.fn();
    await skipWaits(() => takeUpPurchase(tell));
    expect(tell.mock.calls).toEqual([[purchase, false]]);
    expect(app.takeAsked()).toHaveLength(looks);
  },
);

// Every status but pending settles a payment, even one that is just authorized, while finalized
// alone means paid. Without a status it is neither.
test.each([
  ['pending', false, false],
  ['finalized', true, true],
  ['authorized', true, false],
  ['failed', true, false],
  ['refunded', true, false],
  [undefined, false, false],
])('a payment at the bank that is %s: settled is %s, paid is %s', (status, settled, paid) => {
  const payment = { status } as Parameters<typeof isPaid>[0];
  expect([isSettled(payment), isPaid(payment)]).toEqual([settled, paid]);
});
