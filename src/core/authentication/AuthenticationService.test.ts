/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';
import { setShouldShowPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';

import { mobileSDK } from '../backend-client';
import { SettingsEndpoints } from '../settings/SettingsEndpoints';
import { startStore } from '../start/startStore';
import { AuthStorage, DEV_SERVER_KEYS, Storage, storageInstance, StorageKeyEnum } from '../storage';
import { AuthenticationService } from './AuthenticationService';
import { setIsAdHoc } from './authenticationSlice';

const { getProfile } = ProfileEndpoints.endpoints;
const { getPaymentMethodIntent } = PaymentsEndpoints.endpoints;
const { getActiveSession, getAutochargeAuthorizationId, startSession } = SessionEndpoints.endpoints;
const { getSettings } = SettingsEndpoints.endpoints;

const KEPT = [
  ...DEV_SERVER_KEYS,
  StorageKeyEnum.OPERATOR_COUNTRY,
  StorageKeyEnum.USER_LOCALE,
  StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
];

let app: Awaited<ReturnType<typeof startStore>>;
beforeEach(async () => {
  // Storage goes first: slices begin from what is stored, so a key left by the test before could
  // show up in the new store.
  Storage.clearAllKeys();
  app = await startStore();
});
afterEach(() => app.stop());

/**
 * Names the operations that have an entry in the query cache, answered or still pending. One that
 * was asked with two arguments is listed twice.
 */
const cachedOperations = () =>
  Object.values(app.store.getState().api.queries).map((entry) => entry?.endpointName);

test('after a logout the next user meets nothing of the last one', async () => {
  const { store, signIn } = app;
  await signIn('full');
  await store.dispatch(getSettings.initiate());
  await store.dispatch(getProfile.initiate());
  await store.dispatch(getPaymentMethodIntent.initiate());
  await store.dispatch(getAutochargeAuthorizationId.initiate());
  store.dispatch(setShouldShowPostSignUpFlow(true));

  AuthenticationService.resetAppState(store.dispatch);
  // The settings stay because forgetAnswers spares answered queries with the public tag. The reset
  // runs without onlyIfUnused, so the subscriptions that the reads above still hold don't save the
  // others.
  expect(cachedOperations()).toEqual(['getSettings']);
  expect(store.getState()).toMatchObject({
    authentication: { isAuthenticated: false, provider: null },
    userSetup: { postSignUp: { shouldShowPostSignUpFlow: false } },
  });
});

test('an answer that the last user did not wait for never reaches the next', async () => {
  const { control, signIn } = app;
  const { dispatch, getState } = app.store;
  await signIn('full');
  // The sign-in has made requests of its own. The count below starts after them.
  control.clearLog();
  for (const operation of ['profile.getProfile', 'sessions.createSessionStart']) {
    control.answers({ operation, answers: [{ hold: 'late' }] });
  }
  // Under a fixed key any component can pick up the result, so a late answer written there would
  // reach the next user.
  const fixedCacheKey = 'startSession';
  const start = dispatch(startSession.initiate({ evseId: 11 }, { fixedCacheKey }));
  void dispatch(getProfile.initiate());
  // The reset has to come while the held requests are already at the backend. Otherwise no late
  // answer would be left to test with.
  await waitFor(() => expect(control.log()).toHaveLength(3));

  AuthenticationService.resetAppState(dispatch);
  await signIn('first');
  // Asked before the late answers are let go: if the last user's pending entry were still in the
  // cache, this question would join it and get his profile.
  const profile = dispatch(getProfile.initiate());
  control.release({ hold: 'late' });
  // The late start must have run to its end, or the checks below would pass before it could write
  // anything.
  await start;

  expect((await profile).data?.email).toBe('first@demo.test');
  expect(getActiveSession.select()(getState()).isUninitialized).toBe(true);
  expect(getState().api.mutations).toEqual({});
});

test.each([
  ['a logout', AuthenticationService.resetAppState, KEPT],
  [
    "the end of a guest's charging",
    AuthenticationService.resetAdHocState,
    [...KEPT, 'terms_accepted'],
  ],
])('%s keeps what belongs to the phone', async (_, reset, kept) => {
  // Each key gets a value, its own name, so that whatever a reset leaves behind shows among the
  // stored keys.
  Object.values(StorageKeyEnum).forEach((key) => Storage.set(key, key));
  reset(app.store.dispatch);
  expect(storageInstance.keys().sort()).toEqual([...kept].sort());
  // Asked for separately, since the token is kept outside the key-value store and the list of keys
  // can't tell of it.
  expect(AuthStorage.getAuthToken()).toBeNull();
});

test('a guest who signs in is a guest no longer, a new guest keeps the flag for later', async () => {
  const { store } = app;
  const token = await mobileSDK.acquireAdHocToken();
  // Storage and slice each have a guest flag, and they are written separately. Both start as true
  // here.
  AuthStorage.setIsAdHoc(true);
  store.dispatch(setIsAdHoc(true));

  // Without a provider this is a guest's login, and setAuthenticated leaves both flags alone.
  AuthenticationService.setAuthenticated(token, store.dispatch, null);
  expect(AuthStorage.getIsAdHoc()).toBe(true);

  AuthenticationService.setAuthenticated(token, store.dispatch, 'google');
  expect(AuthStorage.getIsAdHoc()).toBe(false);
  expect(store.getState().authentication).toMatchObject({ isAdHoc: false, provider: 'google' });
});
