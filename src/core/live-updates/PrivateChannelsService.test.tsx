/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ProfileEndpoints } from '@/backend/profile';
import { ReservationEndpoints } from '@/backend/reservation';
import { RfIdEndpoints } from '@/backend/rfid';
import { SessionEndpoints, useGetActiveSessionQuery } from '@/backend/session';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import { HistoryEndpoints } from '@/backend/wallet';

import { api } from '../api';
import { mobileSDK, socket } from '../backend-client';
import { startBackend } from '../backend-client/startBackend';
import { stopStore } from '../store/startStore';
import { store } from '../store/store';
import { BroadcastUpdatesService } from './BroadcastUpdatesService';
import { PrivateChannelsService } from './PrivateChannelsService';

const email = 'full@demo.test';
const session = { id: 5, status: 'active', evseId: '5001' };
const reservation = { id: 3, evseId: '11', status: 'active', periodMinutes: 15 };

let backend: Awaited<ReturnType<typeof startBackend>>;
beforeAll(async () => {
  backend = await startBackend();
  mobileSDK.setToken(await mobileSDK.acquireToken(email, 'Passw0rd!'));
  socket.connect();
  BroadcastUpdatesService.subscribeToPrivateChannels(1);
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
      store.dispatch(read as ReturnType<typeof ProfileEndpoints.endpoints.getProfile.initiate>),
    ),
  );
});
afterAll(async () => {
  socket.disconnect();
  await stopStore(store);
  await backend.close();
});

/** What the app holds: its slices, and the cache's answers by operation. */
function readApp() {
  const { api: cache, ...slices } = store.getState();
  const answers = Object.values(cache.queries).map((entry) => [entry!.endpointName, entry!.data]);
  return { ...slices, ...Object.fromEntries(answers) } as Record<string, unknown>;
}

/** A profile read also tells the backend its language, whenever that comes. */
const readAsked = () =>
  backend.control
    .log()
    .map(({ operation }) => operation)
    .filter((operation) => operation !== 'profile.updateProfile')
    .sort();

test.each([
  ['listenToSessionChanged', { session }, { getActiveSession: { session } }, []],
  [
    'listenToSessionEnded',
    { session: { ...session, status: 'finished' } },
    { getActiveSession: { session: { ...session, status: 'finished' } } },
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
    { session: { activeSessionEvseErrorCode: 'GroundFailure' } },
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
  store.dispatch(
    ReservationEndpoints.util.updateQueryData('getReservationRestriction', undefined, () => 'no'),
  );
  const before = readApp();
  backend.control.clearLog();

  await waitFor(() => expect(backend.control.event({ event, email, payload }).reached).toBe(1));
  await waitFor(() => expect(readApp()).toMatchObject(changed));
  const now = readApp();
  expect(Object.keys(now).filter((name) => now[name] !== before[name])).toEqual(
    Object.keys(changed),
  );
  await waitFor(() => expect(readAsked()).toEqual(asked));
  await Promise.all(store.dispatch(api.util.getRunningQueriesThunk()));
});

test('a balance that changes while the profile is read is not the old one again', async () => {
  const { getProfile } = ProfileEndpoints.endpoints;
  const balance = () => getProfile.select()(store.getState()).data?.balances?.[0]?.amount;
  const path = 'accounts.full.profile.balances';
  const answer = { body: backend.control.state({ path: 'accounts.full.profile' }), hold: 'old' };
  backend.control.answers({ operation: 'profile.getProfile', answers: [answer] });
  backend.control.changeState({ path, value: [{ amount: 3, currencyId: 1 }] });

  const read = store.dispatch(getProfile.initiate(undefined, { forceRefetch: true }));
  PrivateChannelsService.listenToBalanceChanged({ balance: 3, currency: { id: 1 } as never });
  backend.control.release({ hold: 'old' });
  await read;
  await waitFor(() => expect(balance()).toBe(3));
});

test('a turn in the queue that came while the connection was lost is not missed', async () => {
  const { getActiveReservation } = ReservationEndpoints.endpoints;
  const body = { reservation: { ...reservation, id: 8 } };
  backend.control.answers({ operation: 'reservations.getActiveReservation', answers: [{ body }] });
  backend.control.live({ connected: false });
  backend.control.live({ connected: true });
  await waitFor(() =>
    expect(getActiveReservation.select()(store.getState()).data).toMatchObject({ id: 8 }),
  );
});

test('a screen has the new state of the session with the next frame', async () => {
  const { result, unmount } = renderHook(() => useGetActiveSessionQuery(), {
    wrapper: ({ children }) => <Provider store={store}>{children}</Provider>,
  });
  await act(async () => {
    PrivateChannelsService.listenToSessionChanged({ session: { ...session, power: 11 } as never });
    await new Promise(requestAnimationFrame);
  });
  expect(result.current.data?.session?.power).toBe(11);
  unmount();
});
