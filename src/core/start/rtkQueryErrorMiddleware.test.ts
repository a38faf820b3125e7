/** @jest-environment node */
import { AuthEndpoints } from '@/auth/sign-in/AuthEndpoints';
import { PaymentsEndpoints } from '@/backend/payments/PaymentsEndpoints';
import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';

import { api, toCacheResult } from '../api';
import { AuthenticationService } from '../authentication/AuthenticationService';
import { setIsAdHoc } from '../authentication/authenticationSlice';
import { mobileSDK } from '../backend-client';
import { AuthStorage } from '../storage';
import { setUserUnAuth } from '../store/globalErrors';
import { startStoreForEach } from './startStore';

const { login } = AuthEndpoints.endpoints;
const { getProfile } = ProfileEndpoints.endpoints;
const { getPaymentMethods } = PaymentsEndpoints.endpoints;
const { signIn: signInAgain } = api.injectEndpoints({
  endpoints: (build) => ({
    signIn: build.mutation<unknown, void>({
      queryFn: () => toCacheResult(() => mobileSDK.acquireToken('full@demo.test', 'wrong')),
    }),
  }),
}).endpoints;

const app = startStoreForEach();

test('a refused login signs out once, however many reads it refuses', async () => {
  const { store, control, signIn } = app;
  // So did the login before.
  store.dispatch(setUserUnAuth({}));
  await signIn('full');
  store.dispatch(setIsAdHoc(true));
  control.revoke({ email: 'full@demo.test' });
  const reset = jest.spyOn(AuthenticationService, 'resetAppState');

  await Promise.all([
    store.dispatch(getProfile.initiate()),
    store.dispatch(getPaymentMethods.initiate()),
  ]);

  expect(reset).toHaveBeenCalledTimes(1);
  expect(AuthStorage.getAuthToken()).toBeNull();
  expect(store.getState()).toMatchObject({
    globalErrors: { userUnAuth: {} },
    authentication: { isAuthenticated: false, isAdHoc: false },
  });
});

test.each([
  ['a read without a login', () => getProfile.initiate(), null],
  ['a refused sign-in', () => signInAgain.initiate(), 'password'],
])('%s signs nobody out', async (_, call, provider) => {
  const { store, control, signIn } = app;
  if (provider) await signIn('full');
  control.answers({ operation: 'token.password', answers: [{ status: 401 }] });

  await store.dispatch(call() as ReturnType<typeof getProfile.initiate>);

  expect(store.getState().globalErrors).toEqual({});
  expect(store.getState().authentication.provider).toBe(provider);
});

test('a guest whose sign-in is refused half-way stays the guest that he was', async () => {
  const { store, control } = app;
  const guest = await mobileSDK.acquireAdHocToken();
  AuthenticationService.setAuthenticated(guest, store.dispatch, null);
  AuthStorage.setIsAdHoc(true);
  store.dispatch(setIsAdHoc(true));
  const before = await store.dispatch(getProfile.initiate());
  control.answers({ operation: 'profile.getProfile', answers: [{ status: 401 }] });

  const data = { email: 'full@demo.test', password: 'Passw0rd!' };
  const { error } = await store.dispatch(login.initiate({ grantType: 'password', data }));

  expect(error).toBeTruthy();
  expect(AuthStorage.getAuthToken()).toEqual(guest);
  expect(store.getState()).toMatchObject({ globalErrors: {}, authentication: { isAdHoc: true } });
  expect(getProfile.select()(store.getState()).data).toBe(before.data);
  await expect(mobileSDK.profile().getProfile()).resolves.toMatchObject({ isAdHoc: true });
});
