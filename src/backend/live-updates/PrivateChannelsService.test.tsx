/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startStore } from '@/core/start/startStore';

import { ProfileEndpoints } from '../profile';
import { ReservationEndpoints } from '../reservation';
import { RfIdEndpoints } from '../rfid/RfIdEndpoints';
import { SessionEndpoints, useGetActiveSessionQuery } from '../session';
import { SubscriptionsEndpoints } from '../subscriptions';
import { HistoryEndpoints } from '../wallet';
import { catchUp } from './catchUp';
import { PrivateChannelsService } from './PrivateChannelsService';
import { listenToBackend } from './useBroadcastUpdates';

const email = 'full@demo.test';
const session = { id: 5, status: 'active', evseId: '5001' };
const reservation = { id: 3, evseId: '11', status: 'active', periodMinutes: 15 };

let app: Awaited<ReturnType<typeof startStore>>;
let stopListening: () => void;
beforeAll(async () => {
  app = await startStore();
  await app.signIn('full');
  stopListening = listenToBackend(app.store.dispatch, 1);
  await Promise.all(
    [
      SessionEndpoints.endpoints.getActiveSession.initiate(),
      SessionEndpoints.endpoints.getSessionReceiptBySessionId.initiate('77'),
      SessionEndpoints.endpoints.getAutochargeAuthorizationId.initiate(),
      SessionEndpoints.endpoints.checkCanSessionStart.initiate({ evseId: '11' }),
      ProfileEndpoints.endpoints.getProfile.initiate(),
      HistoryEndpoints.endpoints.getBalanceHistory.initiate(1),
      ReservationEndpoints.endpoints.getActiveReservation.initiate(),
      ReservationEndpoints.endpoints.getReservationRestriction.initiate(),
      RfIdEndpoints.endpoints.getRfIdTagBeingSetUp.initiate(),
      SubscriptionsEndpoints.endpoints.getSubscriptionSettings.initiate(),
    ].map((read) =>
      app.store.dispatch(read as ReturnType<typeof ProfileEndpoints.endpoints.getProfile.initiate>),
    ),
  );
});
afterAll(async () => {
  stopListening();
  await app.stop();
});

/** What the app holds: its slices, and the cache's answers by operation. */
function readApp() {
  const { api: cache, ...slices } = app.store.getState();
  const answers = Object.values(cache.queries).map((entry) => [entry!.endpointName, entry!.data]);
  return { ...slices, ...Object.fromEntries(answers) } as Record<string, unknown>;
}

/** A profile read also tells the backend its language, whenever that comes. */
const readAsked = () =>
  app.control
    .log()
    .map(({ operation }) => operation)
    .filter((operation) => operation !== 'profile.updateProfile')
    .sort();

test.each([
  [
    'listenToSessionChanged',
    { session },
    { charges: expect.anything(), getActiveSession: { session } },
    [],
  ],
  [
    'listenToSessionEnded',
    { session: { ...session, status: 'finished' } },
    { charges: {}, getActiveSession: { session: { ...session, status: 'finished' } } },
    ['profile.getProfile', 'settings.getSettingUser'],
  ],
  [
    'listenToBalanceChanged',
    { balance: 7.5, currency: { id: 1 } },
    { getProfile: expect.objectContaining({ balances: [{ amount: 7.5, currencyId: 1 }] }) },
    ['payment.getProfileBalanceHistory'],
  ],
  [
    'listenToSessionStatusErrorCode',
    { error_code: 'GroundFailure' },
    { charges: expect.objectContaining({ errorCode: 'GroundFailure' }) },
    [],
  ],
  [
    'listenToVerificationProfileComplete',
    { type: 'phone' },
    {
      getProfile: expect.objectContaining({
        phone_verified_at: expect.stringMatching(/^\d{13}$/),
        email_verified_at: expect.stringContaining('2026'),
      }),
    },
    ['sessions.optionsSessionStart'],
  ],
  ['listenToReservationChanged', { reservation }, { getActiveReservation: reservation }, []],
  ['listenToReservationChanged', { reservation: null }, { getActiveReservation: {} }, []],
  ['listenToReservationRestrictionLifted', undefined, { getReservationRestriction: '' }, []],
  ['listenToRegisteredRfId', { rfidCard: { id: 9 } }, { getRfIdTagBeingSetUp: { id: 9 } }, []],
  ['listenToRegisteredRfId', {}, { getRfIdTagBeingSetUp: { id: null } }, []],
  [
    'listenToSubscriptionUpdated',
    { updatedUserSubscription: { status: 'active' } },
    { getSubscriptionSettings: { status: 'active' } },
    [],
  ],
  [
    'listenToSubscriptionUpdated',
    { updatedUserSubscription: null },
    { getSubscriptionSettings: null },
    [],
  ],
  [
    'listenToAllSessionReceiptsAreIssued',
    { sessionId: 77, receiptUrl: 'https://demo.test/77.pdf' },
    { getSessionReceiptBySessionId: 'https://demo.test/77.pdf' },
    [],
  ],
  [
    'listenToAutochargeAuthorizationDetected',
    { idTag: { id: 4 } },
    { getAutochargeAuthorizationId: { idTag: { id: 4 } } },
    [],
  ],
])('%s changes its own answer and nothing else', async (event, payload, changed, asked) => {
  app.store.dispatch(
    ReservationEndpoints.util.updateQueryData('getReservationRestriction', undefined, () => 'no'),
  );
  const before = readApp();
  app.control.clearLog();

  await waitFor(() => expect(app.control.event({ event, email, payload }).reached).toBe(1));
  await waitFor(() => expect(readApp()).toMatchObject(changed));
  const now = readApp();
  expect(Object.keys(now).filter((name) => now[name] !== before[name])).toEqual(
    Object.keys(changed),
  );
  await waitFor(() => expect(readAsked()).toEqual(asked));
  await app.settled();
});

test('a balance that changes while the profile is read is not the old one again', async () => {
  const { getProfile } = ProfileEndpoints.endpoints;
  const balance = () => getProfile.select()(app.store.getState()).data?.balances?.[0]?.amount;
  const path = 'accounts.full.profile.balances';
  const answer = { body: app.control.state({ path: 'accounts.full.profile' }), hold: 'old' };
  app.control.answers({ operation: 'profile.getProfile', answers: [answer] });
  app.control.changeState({ path, value: [{ amount: 3, currencyId: 1 }] });

  const read = app.store.dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  const change = { balance: 3, currency: { id: 1 } as never };
  app.store.dispatch(PrivateChannelsService.listenToBalanceChanged(change) as never);
  app.control.release({ hold: 'old' });
  await read;
  await waitFor(() => expect(balance()).toBe(3));
});

test('the end of one reservation may be told after the next has begun', async () => {
  const shown = () =>
    ReservationEndpoints.endpoints.getActiveReservation.select()(app.store.getState()).data;
  const tell = (change: object) =>
    app.store.dispatch(
      PrivateChannelsService.listenToReservationChanged({
        reservation: { ...reservation, ...change } as never,
      }) as never,
    );
  tell({ id: 5 });
  tell({ id: 4, status: 'canceled' });
  expect(shown()).toMatchObject({ id: 5, status: 'active' });
  tell({ id: 5, status: 'expired' });
  expect(shown()).toMatchObject({ id: 5, status: 'expired' });
});

test('what was over before a press is answered shows only until it has been asked for', async () => {
  const { createReservation, getActiveReservation } = ReservationEndpoints.endpoints;
  const operation = 'reservations.createReservation';
  app.control.answers({ operation, answers: [{ carriedOut: true, hold: 'late' }] });
  const press = app.store.dispatch(createReservation.initiate('11'));
  const path = 'accounts.full.reservation';
  await waitFor(() => expect(app.control.state({ path })).toMatchObject({ evseId: '11' }));
  app.control.changeState({ path, value: null });
  app.store.dispatch(catchUp());
  await app.settled();
  app.control.release({ hold: 'late' });
  expect((await press).data?.reservation.status).toBe('active');
  await waitFor(() => expect(getActiveReservation.select()(app.store.getState()).data).toEqual({}));
});

test('a turn in the queue that came while the connection was lost is not missed', async () => {
  const { getActiveReservation } = ReservationEndpoints.endpoints;
  const body = { reservation: { ...reservation, id: 8 } };
  app.control.answers({ operation: 'reservations.getActiveReservation', answers: [{ body }] });
  app.control.live({ connected: false });
  app.control.live({ connected: true });
  await waitFor(() =>
    expect(getActiveReservation.select()(app.store.getState()).data).toMatchObject({ id: 8 }),
  );
});

test('a screen has the new state of the session with the next frame', async () => {
  const { result, unmount } = renderHook(() => useGetActiveSessionQuery(), { wrapper: app.Frame });
  await act(async () => {
    const change = { session: { ...session, id: 6, power: 11 } as never };
    app.store.dispatch(PrivateChannelsService.listenToSessionChanged(change) as never);
    await new Promise(requestAnimationFrame);
  });
  expect(result.current.data?.session?.power).toBe(11);
  unmount();
});
