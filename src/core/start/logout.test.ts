/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { AuthEndpoints } from '@/auth/sign-in/AuthEndpoints';
import { EmbeddedWebAppEndpoints } from '@/backend/embedded-web-app';
import { FavoritesEndpoints } from '@/backend/favourites/FavoritesEndpoints';
import { InvoiceEndpoints } from '@/backend/invoice/InvoiceEndpoints';
import { LocationEndpoints } from '@/backend/locations/LocationEndpoints';
import { setMapBoundaries, setMapFilters } from '@/backend/map';
import { PartnersEndpoints } from '@/backend/partners/PartnersEndpoints';
import { PaymentsEndpoints, setPaymentSessionMethod } from '@/backend/payments';
import { ProfileEndpoints } from '@/backend/profile';
import { ReservationEndpoints } from '@/backend/reservation';
import { RfIdEndpoints } from '@/backend/rfid/RfIdEndpoints';
import { ScanQREndpoints } from '@/backend/scan-qr/ScanQREndpoints';
import { SessionEndpoints, setActiveSessionEvseErrorCode } from '@/backend/session';
import { SubscriptionsEndpoints } from '@/backend/subscriptions';
import { setTermsAccepted, TermsEndpoints } from '@/backend/terms';
import { setShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { HistoryEndpoints, TopUpEndpoints, VouchersEndpoints } from '@/backend/wallet';

import { offline } from '../app-state/offlineSlice';
import { AuthenticationService } from '../authentication/AuthenticationService';
import {
  selectHasUser,
  setIsAdHoc,
  setIsAuthenticationSkipped,
} from '../authentication/authenticationSlice';
import { mobileSDK } from '../backend-client';
import { waitingLinks } from '../navigation/waitingLinks';
import { setHasSkippedSetup, setOperatorCountry } from '../operator-setup/operatorSetupSlice';
import { OperatorStorage } from '../operator-setup/OperatorStorage';
import { setUserLanguage, setUserTheme } from '../settings/settingsSlice';
import { AuthStorage, DEV_SERVER_KEYS, Storage, storageInstance, StorageKeyEnum } from '../storage';
import { endRefusedLogin } from './endRefusedLogin';
import { startStoreForEach } from './startStore';
import { createStore } from './store';

const sessions = SessionEndpoints.endpoints;
const reservations = ReservationEndpoints.endpoints;
const subscriptions = SubscriptionsEndpoints.endpoints;
const payments = PaymentsEndpoints.endpoints;
const topUps = TopUpEndpoints.endpoints;
const { getProfile, getExportUrl } = ProfileEndpoints.endpoints;

/**
 * Storage keys that survive both kinds of reset. The test further down compares the exact list, so
 * a new key that is meant to survive has to be added here, and any other has to be cleared by the
 * resets.
 */
const KEPT = [
  ...DEV_SERVER_KEYS,
  StorageKeyEnum.OPERATOR_COUNTRY,
  StorageKeyEnum.OPERATOR_COUNTRIES_LIST_LENGTH,
  StorageKeyEnum.HAS_SKIPPED_OPERATOR_SETUP,
  StorageKeyEnum.USER_LOCALE,
  StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
];

const app = startStoreForEach();

test('nothing that the backend told a driver is left for the next one', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  // None of these subscriptions is given up, so the entries stay in the cache until the reset. The
  // answers themselves don't matter: a query that fails resolves as well and leaves its entry
  // behind. A new endpoint with a driver's data belongs in this list, or its leftovers go
  // unnoticed.
  await Promise.all<unknown>([
    dispatch(EmbeddedWebAppEndpoints.endpoints.getEmbeddedApps.initiate()),
    dispatch(FavoritesEndpoints.endpoints.getFavorites.initiate()),
    dispatch(FavoritesEndpoints.endpoints.getFavoritesLocations.initiate({ locations: {} })),
    dispatch(HistoryEndpoints.endpoints.getBalanceHistory.initiate()),
    dispatch(InvoiceEndpoints.endpoints.getInvoiceDetails.initiate()),
    dispatch(LocationEndpoints.endpoints.getLocationByEvseIdentifier.initiate('5001')),
    dispatch(PartnersEndpoints.endpoints.getPartners.initiate()),
    dispatch(payments.getPaymentMethods.initiate()),
    dispatch(payments.getPaymentMethodIntent.initiate()),
    dispatch(payments.getPaymentSettings.initiate()),
    dispatch(getProfile.initiate()),
    dispatch(getExportUrl.initiate()),
    dispatch(reservations.getActiveReservation.initiate()),
    dispatch(reservations.getReservationRestriction.initiate()),
    dispatch(reservations.getReservationQueueByEvseId.initiate('24')),
    dispatch(RfIdEndpoints.endpoints.getRfIdTags.initiate('rfid')),
    dispatch(RfIdEndpoints.endpoints.getRfIdTagBeingSetUp.initiate()),
    dispatch(ScanQREndpoints.endpoints.getPersonalChargePointExists.initiate('5001')),
    dispatch(sessions.getActiveSession.initiate()),
    dispatch(sessions.getSession.initiate(76)),
    dispatch(sessions.getSessionReceiptBySessionId.initiate('76')),
    dispatch(sessions.getProfileSessionHistory.initiate({})),
    dispatch(sessions.getProfileSessionStats.initiate({})),
    dispatch(sessions.checkCanSessionStart.initiate({ evseId: '11' })),
    dispatch(sessions.getAutochargeAuthorizationId.initiate()),
    dispatch(subscriptions.getSubscriptionSettings.initiate()),
    dispatch(subscriptions.getSubscriptionPlans.initiate()),
    dispatch(subscriptions.getCanUseChargingAllowance.initiate('11')),
    dispatch(subscriptions.getSubscriptionSessionHistory.initiate()),
    dispatch(subscriptions.getBillingHistory.initiate()),
    dispatch(TermsEndpoints.endpoints.getTerms.initiate()),
    dispatch(topUps.getTopUpPackages.initiate()),
    dispatch(topUps.getTopUpStatus.initiate()),
    dispatch(topUps.getTopUpScaTransaction.initiate(3)),
    dispatch(VouchersEndpoints.endpoints.getProfileVouchers.initiate()),
  ]);

  AuthenticationService.resetAppState(dispatch);
  // One name for each cache entry, not for each endpoint: settings cached for two countries would
  // give the name twice and fail the comparison.
  const left = Object.values(getState().api.queries).map((entry) => entry!.endpointName);
  // The operator's own, for which the profile waited.
  expect(left).toEqual(['getSettings']);
});

test('the app begins anew, but for country, language, theme and connection', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  OperatorStorage.setOperatorCountry('BG');
  const kept = [
    setOperatorCountry('BG'),
    setHasSkippedSetup(true),
    setUserLanguage('de'),
    setUserTheme('DARK'),
    offline(),
  ];
  // Each of these puts something into the state that has to be gone after the reset. The content
  // of the boundaries plays no part, hence the cast of an empty object.
  const forgotten = [
    setActiveSessionEvseErrorCode('GroundFailure'),
    setIsAdHoc(true),
    setIsAuthenticationSkipped(true),
    setMapBoundaries({} as never),
    setMapFilters({ free_only: true }),
    setPaymentSessionMethod({ paymentId: 41 }),
    setShouldShowPostSignUpFlow(true),
    setTermsAccepted(true),
  ];
  [...kept, ...forgotten].forEach(dispatch);
  // Taken after the actions and before the reset, so the comparison at the end expects the values
  // set above and not the initial ones. `offline` gets another name because the action creator
  // already has it.
  const { offline: connection, operatorSetup, settings } = getState();

  AuthenticationService.resetAppState(dispatch);
  // The answers are left out on both sides, as the operator's settings may stay in the cache. The
  // test above covers them.
  const { api: answers, ...state } = getState();
  const { api: none, ...fresh } = createStore().getState();
  // The yardstick is the state of a new store, so a slice added later is checked without being
  // named here. Only the three kept slices are replaced by what they were before the reset.
  expect(state).toEqual({ ...fresh, offline: connection, operatorSetup, settings });
});

test('an answer that the last user did not wait for never reaches the next', async () => {
  const { control, signIn } = app;
  const { dispatch, getState } = app.store;
  await signIn('full');
  // Otherwise the requests of the sign-in would count towards the three awaited below.
  control.clearLog();
  for (const operation of ['profile.getProfile', 'sessions.createSessionStart']) {
    // Both answers hang on the same name, so a single release lets them go together.
    control.answers({ operation, answers: [{ hold: 'late' }] });
  }
  // With a fixed key the mutation's result is filed under a name that components can share, so it
  // could show up for the next driver. The last line checks that nothing is left there.
  const fixedCacheKey = 'startSession';
  const start = dispatch(sessions.startSession.initiate({ evseId: 11 }, { fixedCacheKey }));
  void dispatch(getProfile.initiate());
  // The reset has to come while the requests are under way. Without this wait it could overtake
  // them, and there would be no late answer to test.
  await waitFor(() => expect(control.log()).toHaveLength(3));

  AuthenticationService.resetAppState(dispatch);
  await signIn('first');
  // The second driver asks before the first one's answers are released, so old and new requests
  // for the same cache entry are open side by side.
  const profile = dispatch(getProfile.initiate());
  control.release({ hold: 'late' });
  await start;

  expect((await profile).data?.email).toBe('first@demo.test');
  // An entry that was never asked for, or was dropped, reads as uninitialized. The late start of a
  // charge must therefore not bring an active session into the new driver's cache.
  expect(sessions.getActiveSession.select()(getState()).isUninitialized).toBe(true);
  expect(getState().api.mutations).toEqual({});
});

test('a guest meets nothing of the guest before him', async () => {
  const { dispatch } = app.store;
  const charge = async () => {
    // Null stands for no sign-in provider, as with a guest. Each call fetches a token of its own,
    // so the two runs are two guests.
    AuthenticationService.setAuthenticated(await mobileSDK.acquireAdHocToken(), dispatch, null);
    const read = dispatch(getProfile.initiate());
    const { data } = await read;
    // Ends the interest in this profile before the reset, so no open subscription of the first
    // guest is carried into the second run.
    read.unsubscribe();
    AuthenticationService.resetAdHocState(dispatch);
    return data?.id;
  };
  // The left `await` is over before the right one starts, so the second guest comes after the
  // first one's reset. If both reads failed, undefined would equal undefined and the test would
  // fail, not pass by accident.
  expect(await charge()).not.toBe(await charge());
});

test('a guest who signs in leaves his last charge behind', async () => {
  const { control, store } = app;
  const { dispatch, getState } = store;
  AuthenticationService.setAuthenticated(await mobileSDK.acquireAdHocToken(), dispatch, null);
  // The token and the guest's flag are set separately, because `setAuthenticated` doesn't raise
  // the flag itself for this test.
  AuthStorage.setIsAdHoc(true);
  const body = { session: { id: 5, status: 'failed' } };
  // Session 5 is the guest's failed charge. It has to be in the cache before the sign-in, or there
  // would be nothing to leave behind.
  control.answers({ operation: 'sessions.getSessionActive', answers: [{ body }] });
  await dispatch(sessions.getActiveSession.initiate());

  await app.signIn('full');
  // Forced, so that an answer still in the cache can't stand in for a new one. The check below
  // wants null and not undefined, so an answer must really have come.
  await dispatch(sessions.getActiveSession.initiate(undefined, { forceRefetch: true }));
  expect(sessions.getActiveSession.select()(getState()).data?.session).toBeNull();
});

// Each row gives the name, the reset and the exact keys that may remain. The end of a guest's
// charging spares two keys more than a logout does.
test.each([
  ['a logout', AuthenticationService.resetAppState, KEPT],
  [
    "the end of a guest's charging",
    AuthenticationService.resetAdHocState,
    [...KEPT, 'terms_accepted', 'session.cars_on_cable'],
  ],
])('%s keeps what belongs to the phone', async (_, reset, kept) => {
  // Fills every known key, with its own name as the value, so a key that is missing afterwards was
  // removed by the reset and not simply never set.
  Object.values(StorageKeyEnum).forEach((key) => Storage.set(key, key));
  reset(app.store.dispatch);
  // Sorted on both sides, as the order of the keys says nothing. Comparing whole lists catches a
  // key too many as well as one too few.
  expect(storageInstance.keys().sort()).toEqual([...kept].sort());
  expect(AuthStorage.getAuthToken()).toBeNull();
});

test('a link that a driver could not follow yet leads nobody but him once his login is over', async () => {
  const { dispatch, getState } = app.store;
  await app.signIn('full');
  // Besides giving the id, this puts the profile into the cache, where `endRefusedLogin` looks up
  // the link's owner. It has to do so before its own reset empties the cache; otherwise `ownerId`
  // would be undefined here.
  const { id } = await dispatch(getProfile.initiate()).unwrap();
  waitingLinks.waitFor('https://charge.demo.test/public/v/GIFT10');
  dispatch(endRefusedLogin());
  expect(selectHasUser(getState())).toBe(false);
  expect(waitingLinks.get()).toMatchObject({ main: expect.any(String), ownerId: id });
});

test('a logout that comes late leaves the next driver signed in', async () => {
  const { logout } = AuthEndpoints.endpoints;
  await app.signIn('full');
  // Does nothing until `providerServiceLogout` is called and puts the promise's `resolve` in its
  // place. From then on the test decides when the provider's logout ends.
  let answer = () => {};
  const providerServiceLogout = () => new Promise<void>((resolve) => (answer = resolve));
  const leaving = app.store.dispatch(logout.initiate({ providerServiceLogout }));
  // The first driver's logout is still open while his state is reset and the next driver signs in.
  // What the logout does after `answer()` therefore meets the new driver's token.
  AuthenticationService.resetAppState(app.store.dispatch);
  await app.signIn('first');
  answer();
  await leaving;
  expect(AuthStorage.getAuthToken()).not.toBeNull();
});

test('a guest who signs in is a guest no longer, a new guest keeps the flag for later', async () => {
  const { store } = app;
  const token = await mobileSDK.acquireAdHocToken();
  // The flag lives both in storage and in the state, and both start as true, so that the end of
  // the test can show both being cleared.
  AuthStorage.setIsAdHoc(true);
  store.dispatch(setIsAdHoc(true));

  // Both calls use the same token, so only the provider differs: null leaves the stored flag
  // alone, while a named provider clears it.
  AuthenticationService.setAuthenticated(token, store.dispatch, null);
  expect(AuthStorage.getIsAdHoc()).toBe(true);

  AuthenticationService.setAuthenticated(token, store.dispatch, 'google');
  expect(AuthStorage.getIsAdHoc()).toBe(false);
  expect(store.getState().authentication).toMatchObject({ isAdHoc: false, provider: 'google' });
});
