/** @jest-environment node */
import '@/platform/google-sign-in';

import { PaymentsEndpoints } from '@/backend/payments';
import { selectStepsPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import { putAnswer } from '@/core/api';
import { mobileSDK } from '@/core/backend-client';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { startStoreForEach } from '@/core/start/startStore';
import { AuthStorage } from '@/core/storage';

import { AuthEndpoints } from './AuthEndpoints';
import type { LoginRequest } from './loginServiceProvider';

const { adHocLogin, createLoginLink, login, register } = AuthEndpoints.endpoints;

const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
/**
 * Single sign-on needs a known kind and a client id; failing cases below spoil one of these at a
 * time.
 */
const sso = { type: 'auth0', loginUrl: 'login.demo.test', clientId: 'demo-sso' };
const data = { email: 'full@demo.test', password: 'Passw0rd!' };
const thirdParty = (type: LoginRequest['type']): LoginRequest => ({
  grantType: 'third-party',
  type,
});

/** The operator's settings name its single sign-on. */
const offer = (ssoDetails?: object) =>
  app.store.dispatch(putAnswer(getLoginAndSignupSettings, undefined, { ssoDetails } as never));

jest.spyOn(console, 'log').mockImplementation();
/**
 * `Logger.error` ends in `console.warn` here, and a later test reads from this spy what was
 * logged.
 */
const warn = jest.spyOn(console, 'warn').mockImplementation();

const app = startStoreForEach();
// The failing cases set the device to cancel or fail. Without this the next test would inherit it.
afterEach(() => window.device.signIn('succeed'));

// Columns: title, request, the single sign-on in the settings, and the provider that must be kept.
// In the second row the unknown kind must not matter, as a password login does not use it.
test.each<[string, LoginRequest, object | undefined, string]>([
  ['a password', { grantType: 'password', data }, undefined, 'password'],
  [
    'a password, where single sign-on of an unknown kind is read',
    { grantType: 'password', data },
    { ...sso, type: 'vask' },
    'password',
  ],
  ['Google', thirdParty('google'), undefined, 'google'],
  ['Apple', thirdParty('apple'), undefined, 'apple'],
  ['single sign-on', thirdParty('auth0'), sso, 'auth0'],
])('one signs in with %s', async (_, request, ssoDetails, provider) => {
  const { store } = app;
  // `login` only looks the settings up in the cache and does not fetch them, so they have to be
  // there first.
  offer(ssoDetails);
  const { data: answer } = await store.dispatch(login.initiate(request));

  expect(answer).toEqual({ isAuthenticated: true });
  expect(AuthStorage.getAuthToken()).toBeTruthy();
  expect(AuthStorage.getProvider()).toBe(provider);
  expect(store.getState().authentication).toMatchObject({ provider, isAuthenticated: true });
});

// `own` overrides what visitors are told of payment. With `paymentProcessor: null` the payment
// step drops out, and only the user's details are left to set up.
test.each([
  ['can', {}, ['UserDetails', 'PaymentsStack']],
  ["can't", { paymentProcessor: null }, ['UserDetails']],
])('a driver who %s give a card sets up what the operator wants of him', async (_, own, steps) => {
  const { control, store } = app;
  const { getPaymentSettings } = PaymentsEndpoints.endpoints;
  // Read before the login: this answer is the base of the one that the driver gets afterwards.
  const { data: ofVisitors } = await store.dispatch(getPaymentSettings.initiate());
  const answers = [{ body: { ...ofVisitors, ...own } }];
  control.answers({ operation: 'settings.getSettingPayments', answers, repeat: true });
  const account = { ...data, email: 'first@demo.test' };
  await store.dispatch(login.initiate({ grantType: 'password', data: account }));
  // The steps have to be in the state as soon as `login` resolves, with no further waiting.
  expect(selectStepsPostSignUpFlow(store.getState())).toEqual(steps);
});

test('Google hears the id that it gave to each kind of app', async () => {
  await app.store.dispatch(login.initiate(thirdParty('google')));
  expect(window.device.calls()).toContainEqual({
    name: 'google.configure',
    args: [
      {
        clientId: 'demo.apps.googleusercontent.com',
        iosClientId: 'demo-ios.apps.googleusercontent.com',
      },
    ],
  });
});

const MISSING = 'Something went wrong please try again later';

// Columns: title, request, single sign-on settings, what the device does, and the error. A closed
// Google or Apple page ends in the general text, a closed single sign-on in a bare string. Where
// the device would succeed, settings or request alone must make the login fail.
test.each<[string, LoginRequest, object | undefined, 'succeed' | 'cancel' | 'fail', unknown]>([
  ['Google is closed', thirdParty('google'), undefined, 'cancel', { message: MISSING }],
  ['Apple is closed', thirdParty('apple'), undefined, 'cancel', { message: MISSING }],
  ['Google fails', thirdParty('google'), undefined, 'fail', { message: 'google.signIn failed' }],
  ['single sign-on is closed', thirdParty('auth0'), sso, 'cancel', 'a0.session.user_cancelled'],
  ['there is no single sign-on', thirdParty('auth0'), undefined, 'succeed', { message: MISSING }],
  [
    'single sign-on is of an unknown kind',
    thirdParty('auth0'),
    { ...sso, type: 'vask' },
    'succeed',
    { message: 'Not implemented' },
  ],
  [
    'single sign-on has no client',
    thirdParty('auth0'),
    { ...sso, clientId: '' },
    'succeed',
    { message: expect.stringContaining('Missing clientId') },
  ],
  [
    'the code is missing',
    { grantType: 'pin', loginLinkCode: '' },
    undefined,
    'succeed',
    { message: 'Not implemented' },
  ],
])('nobody signs in where %s', async (_, request, ssoDetails, outcome, error) => {
  const { store } = app;
  offer(ssoDetails);
  window.device.signIn(outcome);
  const result = await store.dispatch(login.initiate(request));

  if (typeof error === 'string') expect(result.error).toBe(error);
  else expect(result.error).toMatchObject(error as object);
  expect(AuthStorage.getAuthToken()).toBeNull();
  expect(AuthStorage.getProvider()).toBeNull();
});

// The title is also the end of the operation's name: 'password' makes `token.password`. Each call
// is a function, so that its action is made within the test.
test.each([
  ['password', () => login.initiate({ grantType: 'password', data })],
  ['registration', () => register.initiate({ email: 'new@demo.test', password: 'Passw0rd!' })],
  ['ad-hoc', () => adHocLogin.initiate()],
])('an answer to "%s" without a token signs nobody in', async (grant, call) => {
  app.control.answers({ operation: `token.${grant}`, answers: [{ body: {} }] });
  // The three actions differ in type. The cast picks one of them, as only `error` is read.
  const { error } = await app.store.dispatch(call() as ReturnType<typeof adHocLogin.initiate>);

  expect(error).toBeTruthy();
  expect(AuthStorage.getAuthToken()).toBeNull();
  expect(AuthStorage.getIsAdHoc()).toBe(false);
});

test.each([
  [
    'an account',
    'token.registration',
    () => register.initiate({ email: 'new@demo.test', password: 'Passw0rd!' }),
  ],
  [
    'a login link',
    'registration.createLoginLink',
    () => createLoginLink.initiate('link@demo.test'),
  ],
])('%s that was made is there, also when the answer gets lost', async (_, operation, call) => {
  const { control, store } = app;
  // By it the backend knows who has asked for a link.
  mobileSDK.setDeviceId('phone');
  const make = async () => {
    const { data: made } = await store.dispatch(
      call() as ReturnType<typeof createLoginLink.initiate>,
    );
    return !!made;
  };
  // The first answer is a failure with nothing made, the second a failure after the work was done.
  // Only the second may count as made, and the endpoint has to find that out by asking the
  // backend.
  control.answers({ operation, answers: [{ status: 500 }, { carriedOut: true, status: 504 }] });
  expect(await make()).toBe(false);
  expect(await make()).toBe(true);
});

test('an account that nobody could tell of is looked for before it is asked for again', async () => {
  const { control, store } = app;
  control.answers({ operation: 'token.registration', answers: [{ carriedOut: true, drop: true }] });
  // The look by password gets lost too, so the first try can only fail. Both scripted answers are
  // then used up, and the second try finds the account.
  control.answers({ operation: 'token.password', answers: [{ drop: true }] });
  const make = () =>
    store.dispatch(register.initiate({ email: 'new@demo.test', password: 'Passw0rd!' }));
  expect((await make()).error).toBeTruthy();
  expect((await make()).data).toEqual({ isAuthenticated: true });
});

test('an account that the phone has asked for twice by itself signs its driver in', async () => {
  // One scripted answer stands for two requests: the account is made, yet the phone hears the
  // refusal that a repeated request would get. The password then opens the account.
  const refused = { carriedOut: true, status: 422 };
  app.control.answers({ operation: 'token.registration', answers: [refused] });
  const account = { email: 'new@demo.test', password: 'Passw0rd!' };
  const { data: made } = await app.store.dispatch(register.initiate(account));
  expect(made).toEqual({ isAuthenticated: true });
});

test('of a failed single sign-on no more is logged than message and status', async () => {
  offer(sso);
  app.control.answers({
    operation: 'token.third-party',
    answers: [{ status: 403, body: { message: 's3cret' } }],
  });
  await app.store.dispatch(login.initiate(thirdParty('auth0')));
  // This text is built from the status. The backend's own message, `s3cret`, must not be among the
  // logged arguments.
  const message = 'Request failed with status code 403';
  expect(warn).toHaveBeenCalledWith('Single sign-on failed', message, 403);
});

test('a login link is kept nowhere before the settings are read', async () => {
  const { store } = app;
  const { data: link } = await store.dispatch(createLoginLink.initiate('link@demo.test'));
  expect(link).toMatchObject({ email: 'link@demo.test' });
  // An entry holding just the link would pass for settings that had been read, and `login` would
  // find no single sign-on in it.
  expect(store.getState().api.queries).toEqual({});
});
