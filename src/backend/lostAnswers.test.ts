/** @jest-environment node */
import { startStoreForEach } from '@/core/start/startStore';

import { InvoiceEndpoints } from './invoice/InvoiceEndpoints';
import { fetchLocations } from './map';
import { PaymentsEndpoints } from './payments';
import { ProfileEndpoints } from './profile';
import { ReservationEndpoints } from './reservation';
import { RfIdEndpoints } from './rfid/RfIdEndpoints';
import { SessionEndpoints } from './session';
import { SubscriptionsEndpoints } from './subscriptions';
import { TopUpEndpoints, VouchersEndpoints } from './wallet';

const sessions = SessionEndpoints.endpoints;
const reservations = ReservationEndpoints.endpoints;
const payments = PaymentsEndpoints.endpoints;
const profiles = ProfileEndpoints.endpoints;
const invoices = InvoiceEndpoints.endpoints;
const tags = RfIdEndpoints.endpoints;
const topUps = TopUpEndpoints.endpoints;
const subscriptions = SubscriptionsEndpoints.endpoints;
const { redeemVoucher } = VouchersEndpoints.endpoints;
const type = 'rfid';

const app = startStoreForEach();
beforeEach(async () => {
  await app.signIn('full');
  const { dispatch } = app.store;
  await dispatch(sessions.getActiveSession.initiate());
  await dispatch(reservations.getActiveReservation.initiate());
  await dispatch(payments.getPaymentMethods.initiate());
  await dispatch(sessions.getSession.initiate(76));
  await dispatch(tags.getRfIdTags.initiate(type));
  await dispatch(profiles.getProfile.initiate());
  await dispatch(invoices.getInvoiceDetails.initiate());
  await dispatch(topUps.getTopUpPackages.initiate());
});

const read = () => {
  const state = app.store.getState();
  return {
    charge: sessions.getActiveSession.select()(state).data!.session,
    summary: sessions.getSession.select(76)(state).data!,
    reservation: reservations.getActiveReservation.select()(state).data!,
    methods: payments.getPaymentMethods.select()(state).data!,
    profile: profiles.getProfile.select()(state).data!,
    cards: tags.getRfIdTags.select(type)(state).data!,
    invoice: invoices.getInvoiceDetails.select()(state).data!,
  };
};

const charge = (evseId: number) => () => {
  app.control.session({ email: 'full', do: 'start', evseId, smartCharging: { enabled: true } });
  app.control.session({ email: 'full', do: 'plugIn' });
  const afresh = { forceRefetch: true };
  return app.store.dispatch(sessions.getActiveSession.initiate(undefined, afresh));
};
const reserve = () => app.store.dispatch(reservations.createReservation.initiate('11'));

const payload = { paymentMethodId: 41, enableAutoTopUp: false };
const wallet = () => app.control.state({ path: 'wallets.full' }) as Record<string, any>;
const hasCredit = (sum: number) => () => wallet().operations[0].amount === sum;

const subscription = () => app.control.state({ path: 'subscriptions.full.current' }) as any;
/** What another driver has. */
const subscribeAs = (account: string) => () => {
  const value = app.control.state({ path: `subscriptions.${account}` });
  app.control.changeState({ path: 'subscriptions.full', value });
  return app.store.dispatch(subscriptions.getSubscriptionSettings.initiate());
};

const smartCharging = { enabled: false };
const writes: Record<string, { prepare?: () => unknown; ask: () => any; see: () => unknown }> = {
  'sessions.createSessionStart': {
    ask: () => sessions.startSession.initiate({ evseId: 11, paymentMethodId: 41 }),
    see: () => read().charge?.status === 'starting',
  },
  'sessions.updateSession': {
    prepare: charge(58),
    ask: () => sessions.updateSession.initiate({ sessionId: read().charge!.id, smartCharging }),
    see: () => !read().charge!.isOptimized,
  },
  'sessions.createSessionEnd': {
    prepare: charge(11),
    ask: () => sessions.endSession.initiate(read().charge!.id),
    see: () => read().charge!.status === 'stopping',
  },
  'sessions.createSessionPay': {
    ask: () =>
      sessions.createSessionPay.initiate({ sessionId: 76, payload: { paymentMethodId: 41 } }),
    see: () => read().summary.paymentStatus === 'paid',
  },
  'reservations.createReservation': {
    ask: () => reservations.createReservation.initiate('11'),
    see: () => read().reservation.status === 'active',
  },
  'reservations.deleteReservation': {
    prepare: reserve,
    ask: () => reservations.deleteReservation.initiate(read().reservation.id!),
    see: () => read().reservation.status !== 'active',
  },
  'payment.updateProfilePaymentMethod': {
    ask: () => payments.setDefaultPaymentMethod.initiate(77),
    see: () => read().methods.find((method) => method.default)?.id === 77,
  },
  'payment.deleteProfilePaymentMethod': {
    ask: () => payments.deletePaymentMethod.initiate(77),
    see: () => read().methods.every(({ id }) => id !== 77),
  },
  'profile.updateProfile': {
    ask: () => profiles.updateProfile.initiate({ changes: { firstName: 'Kim', city: '' } }),
    see: () => read().profile.firstName === 'Kim',
  },
  'rfid.updateProfileRfid': {
    ask: () =>
      tags.updateRfIdTag.initiate({ id: '1', type, payload: { name: 'Hat', status: undefined } }),
    see: () => read().cards.some(({ name }) => name === 'Hat'),
  },
  'rfid.createProfileRfids': {
    ask: () => tags.createRfIdTag.initiate({ token: '04A2', name: 'Hat' }),
    see: () => read().cards.some(({ name }) => name === 'Hat'),
  },
  'rfid.deleteProfileRfid': {
    ask: () => tags.deleteRfIdTag.initiate({ id: 1, type }),
    see: () => read().cards.every(({ id }) => id !== 1),
  },
  'profile.deleteProfile': {
    ask: () => profiles.deleteProfile.initiate(),
    see: () => !('full' in (app.control.state({ path: 'accounts' }) as object)),
  },
  'topUps.createTopUpPurchase': {
    ask: () => topUps.createTopUpPurchase.initiate({ topUpId: 5, payload }),
    see: hasCredit(12),
  },
  'topUps.createTopUpAutoTopUp': {
    ask: () => topUps.createAutoTopUp.initiate(5),
    see: () => wallet().automaticPackage === 5,
  },
  'payment.createProfileRedeemVoucher': {
    ask: () => redeemVoucher.initiate({ voucher: 'GIFT10' }),
    see: hasCredit(10),
  },
  'subscriptions.createSubscriptionActivate': {
    prepare: subscribeAs('cancelled'),
    ask: () => subscriptions.activateSubscriptionPlan.initiate({ plan: 1, paymentMethod: 41 }),
    see: () => !subscription().isCancelled,
  },
  'subscriptions.createSubscriptionPay': {
    prepare: subscribeAs('failed'),
    ask: () =>
      subscriptions.payForSubscription.initiate({
        paymentMethodId: 41,
        words: { done: '', failed: '' },
      }),
    see: () => !subscription().hasFailedPayment,
  },
  'subscriptions.updateSubscriptionCancel': {
    prepare: subscribeAs('prepaid'),
    ask: () => subscriptions.cancelSubscriptionPlan.initiate({}),
    see: () => subscription().isCancelled,
  },
  'payment.updatePaymentTransactionCancelSca': {
    prepare: subscribeAs('unconfirmed'),
    ask: () => subscriptions.cancelTransactionSCA.initiate({ id: 'subscription-1' }),
    see: () => !('full' in (app.control.state({ path: 'subscriptions' }) as object)),
  },
  'invoices.createInvoiceDetails': {
    ask: () =>
      invoices.updateInvoice.initiate({
        changes: { client_type: 'individual', name: 'Kim', individual_country: 'NL' },
      }),
    see: () => read().invoice.details?.name === 'Kim',
  },
};

const answers = [{ drop: true }, { status: 504 }];
const cases = Object.keys(writes).flatMap((operation) =>
  answers.map((answer) => [operation, answer] as const),
);

test.each(cases)('%s was carried out, though its answer is %j', async (operation, answer) => {
  const { prepare, ask, see } = writes[operation]!;
  await prepare?.();
  expect(see()).toBe(false);
  app.takeAsked();
  app.control.answers({ operation, answers: [{ carriedOut: true, ...answer }] });
  expect((await app.store.dispatch(ask())).error).toBeUndefined();
  expect(see()).toBe(true);
  expect(app.takeAsked().filter((asked) => asked === operation)).toHaveLength(1);
});

test.each(cases)(
  '%s was not, and its answer is %j: that is a failure',
  async (operation, answer) => {
    const { prepare, ask, see } = writes[operation]!;
    await prepare?.();
    app.control.answers({ operation, answers: [answer] });
    expect((await app.store.dispatch(ask())).error).toBeDefined();
    expect(see()).toBe(false);
  },
);

test.each([
  ['sessions.createSessionStart', 'sessions.getSessionActive'],
  ['sessions.createSessionPay', 'sessions.getSessionBySessionId'],
  ['reservations.createReservation', 'reservations.getActiveReservation'],
  ['topUps.createTopUpPurchase', 'payment.getProfileBalanceHistory', [{}]],
  ['subscriptions.createSubscriptionActivate', 'subscriptions.getSettingSubscriptions'],
  ['subscriptions.createSubscriptionPay', 'subscriptions.getSettingSubscriptions'],
])('%s is not asked for twice where %s fails, too', async (operation, look, before = []) => {
  const { prepare, ask, see } = writes[operation]!;
  await prepare?.();
  app.takeAsked();
  app.control.answers({ operation, answers: [{ carriedOut: true, status: 504 }] });
  app.control.answers({ operation: look, answers: [...before, { status: 503 }] });
  expect((await app.store.dispatch(ask())).error).toBeDefined();
  expect((await app.store.dispatch(ask())).error).toBeUndefined();
  expect(see()).toBe(true);
  expect(app.takeAsked().filter((asked) => asked === operation)).toHaveLength(1);
});

test('a start that was lost at one charger says nothing of a start at another', async () => {
  const { dispatch } = app.store;
  await dispatch(fetchLocations({ locations: { 1: '', 2: '', 3: '' } }));
  const start = (evseId: number) => dispatch(sessions.startSession.initiate({ evseId }));
  const operation = 'sessions.createSessionStart';
  app.control.answers({ operation, answers: [{ carriedOut: true, status: 504 }] });
  app.control.answers({ operation: 'sessions.getSessionActive', answers: [{ status: 503 }] });
  expect((await start(11)).error).toBeDefined();
  expect((await start(13)).error).toMatchObject({ status: 409 });
  expect((await start(11)).data).toMatchObject({ status: 'starting' });
});

test('a voucher that did not come is not taken for a top-up of the same sum', async () => {
  const { dispatch } = app.store;
  const packages = topUps.getTopUpPackages.select()(app.store.getState()).data!;
  const { id } = packages.find(({ price, bonus }) => price + Number(bonus) === 10)!;
  const buy = () => dispatch(topUps.createTopUpPurchase.initiate({ topUpId: id, payload }));
  app.control.answers({ operation: 'topUps.createTopUpPurchase', answers: [{ status: 504 }] });
  expect((await buy()).error).toBeDefined();
  await dispatch(redeemVoucher.initiate({ voucher: 'GIFT10' }));
  app.takeAsked();
  expect((await buy()).data).toEqual({ topUpId: id });
  expect(app.takeAsked()).toContain('topUps.createTopUpPurchase');
});
