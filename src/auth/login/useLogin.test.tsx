/** @jest-environment node */
import '@/platform/google-sign-in';

import { act, renderHook, waitFor } from '@testing-library/react-native';

import { TermsEndpoints } from '@/backend/terms/TermsEndpoints';
import { putAnswer } from '@/core/api';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { startStoreForEach } from '@/core/start/startStore';
import { AuthStorage } from '@/core/storage';
import { UpgradeEndpoints } from '@/core/upgrade/UpgradeEndpoints';

import type { LoginRequest } from '../sign-in/loginServiceProvider';
import { useLogin } from './useLogin';

jest.spyOn(console, 'log').mockImplementation();
jest.spyOn(console, 'warn').mockImplementation();

/**
 * The texts are compared as the driver reads them, so the choice that useLogin makes between its
 * translations is covered too.
 */
const INCORRECT = 'The user credentials were incorrect';
const UNABLE = 'Unfortunately, we are unable to log you in at the moment. Please try again later.';

/**
 * Sent in the body of the 429 below: here the words of the backend have to reach the driver, not a
 * translation.
 */
const WAIT = 'Too many tries. Please wait a minute.';

const withPassword = (password: string, email = 'full@demo.test'): LoginRequest => ({
  grantType: 'password',
  data: { email, password },
});
const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
/**
 * Tests hold this answer to stop a login just before the app opens.
 */
const LAST_READ = 'sessions.getSessionActive';
const singleSignOn: LoginRequest = { grantType: 'third-party', type: 'auth0' };

const app = startStoreForEach();
/**
 * Has to be read through result.current each time, because the hook returns a new object in each
 * render.
 */
let result: { current: ReturnType<typeof useLogin> };
// Puts the single sign-on details in the cache before the hook renders, then lets the store settle
// so that a test begins with nothing under way.
beforeEach(async () => {
  const ssoDetails = { type: 'auth0', loginUrl: 'login.demo.test', clientId: 'demo-sso' };
  app.store.dispatch(putAnswer(getLoginAndSignupSettings, undefined, { ssoDetails } as never));
  ({ result } = renderHook(useLogin, { wrapper: app.Frame }));
  await act(() => app.settled());
});
// The device outlives a test, so a cancelled sign-in would otherwise carry over into the next one.
afterEach(() => window.device.signIn('succeed'));

const state = () => app.store.getState().authentication;
const login = (request: LoginRequest) => act(() => result.current.login(request));
/**
 * Unlike login, this doesn't wait for the outcome. The callback runs at once inside act, so
 * outcome is set before it is returned, and a test can do something else while the login is held.
 */
function start(request: LoginRequest) {
  let outcome!: Promise<string>;
  act(() => {
    outcome = result.current.login(request);
  });
  return outcome;
}
/**
 * Polls the log of the backend, because a held request gives no result to wait for.
 */
const asked = (operation: string) =>
  waitFor(() => expect(app.control.log().map((entry) => entry.operation)).toContain(operation));

// The terms are read before the login, so that there is a cached answer for it to replace. Holding
// the last read shows that the app stays closed until then, and the 503 shows that a failure in
// readSettingsOfUser doesn't spoil the outcome.
test('the app opens once everything is read that its first screens show', async () => {
  const { getTerms } = TermsEndpoints.endpoints;
  await act(() => app.store.dispatch(getTerms.initiate()));
  // Only looks into the cache and asks nothing, so the change from false to true has to come from
  // the login. It needs getTerms to have been answered before.
  const needsConsent = () =>
    getTerms
      .select()(app.store.getState())
      .data!.some((term) => term.consent_required);
  expect(needsConsent()).toBe(false);
  app.control.answers({ operation: LAST_READ, answers: [{ hold: 'last' }] });
  // What is read afterwards may fail.
  app.control.answers({ operation: 'invoices.getInvoiceDetails', answers: [{ status: 503 }] });
  const signingIn = start(withPassword('Passw0rd!', 'first@demo.test'));
  await asked(LAST_READ);
  expect(state().isAuthenticated).toBe(false);

  app.control.release({ hold: 'last' });
  expect(await act(() => signingIn)).toBe('succeeded');
  expect(state()).toMatchObject({ isAuthenticated: true, ssoInProgress: false });
  // What he has to agree to, not what a guest has.
  expect(needsConsent()).toBe(true);
});

// Each row gives a name, a password, the prepared answers, the operation they are for and the text
// expected. The wrong password needs no prepared answer. In the two profile rows the password has
// already been accepted, so even a 403 must not be told as wrong credentials.
test.each<[string, string, object[], string, string]>([
  ['a wrong password', 'wrong', [], 'token.password', INCORRECT],
  ['no connection', 'Passw0rd!', [{ drop: true }], 'token.password', UNABLE],
  ['a broken backend', 'Passw0rd!', [{ status: 503 }], 'token.password', UNABLE],
  ['a third try', 'Passw0rd!', [{ status: 429, body: { message: WAIT } }], 'token.password', WAIT],
  ['an unreadable profile', 'Passw0rd!', [{ status: 503 }], 'profile.getProfile', UNABLE],
  ['a refused profile', 'Passw0rd!', [{ status: 403 }], 'profile.getProfile', UNABLE],
])('%s is told as it is, and signs nobody in', async (_, password, answers, operation, message) => {
  app.control.answers({ operation, answers });
  expect(await login(withPassword(password))).toBe('failed');

  expect(result.current.error).toEqual({ message });
  expect(state()).toMatchObject({ isAuthenticated: false, ssoInProgress: false });
  // In the profile rows a token had been granted before the failure, and it must not stay behind.
  expect(AuthStorage.getAuthToken()).toBeNull();
});

test('a login that meets another one changes nothing', async () => {
  app.control.answers({ operation: 'token.password', answers: [{ hold: 'login' }] });
  const first = start(withPassword('Passw0rd!'));
  // attempt looks at ssoInProgress before it sends anything, so the wrong password never reaches
  // the mutation and can't replace the state of the login that is held.
  expect(await login(withPassword('wrong'))).toBe('none');
  expect(state().ssoInProgress).toBe(true);
  expect(result.current).toMatchObject({ isLoading: true, error: null });

  app.control.release({ hold: 'login' });
  expect(await act(() => first)).toBe('succeeded');
});

// useAttempt takes two errors for a closed page, AUTH0_USER_CANCELLED_ERROR and MissingTokenError,
// and turns both into none.
test.each(['google', 'apple', 'auth0'] as const)(
  'who closes the page of %s has not failed',
  async (type) => {
    window.device.signIn('cancel');
    expect(await login({ grantType: 'third-party', type })).toBe('none');
    expect(state()).toMatchObject({ isAuthenticationSkipped: false, ssoInProgress: false });
  },
);

// The password stands here twice: one login is left before the token is granted, the other after
// it, while the profile is being read.
test.each<[string, LoginRequest, string]>([
  ['single sign-on', singleSignOn, 'token.third-party'],
  ['Google', { grantType: 'third-party', type: 'google' }, 'token.third-party'],
  ['Apple', { grantType: 'third-party', type: 'apple' }, 'token.third-party'],
  ['a password', withPassword('Passw0rd!', 'link@demo.test'), 'token.password'],
  ['a password', withPassword('Passw0rd!', 'link@demo.test'), 'profile.getProfile'],
])(
  'nobody is signed in by a login with %s that was left during %s',
  async (_, request, operation) => {
    app.control.answers({ operation, answers: [{ hold: 'late' }] });
    const left = start(request);
    await asked(operation);
    // Leaving has to free the flag at once, with the answer still held, or the driver couldn't
    // sign in another way meanwhile.
    act(() => result.current.leave());
    expect(state().ssoInProgress).toBe(false);
    expect(result.current.isLoading).toBe(false);

    app.control.release({ hold: 'late' });
    // By now leave has cleared running.current, so attempt gives none whatever the request came
    // to.
    expect(await act(() => left)).toBe('none');
    // Lets everything that the late answer sets off run out first; a token stored late would slip
    // past the checks otherwise.
    await act(() => app.settled());
    expect(AuthStorage.getAuthToken()).toBeNull();
    expect(state()).toMatchObject({ isAuthenticated: false, provider: null });
    expect(await login(withPassword('Passw0rd!'))).toBe('succeeded');
  },
);

// The upgrade page takes the place of the login screen, which looks the same as the driver leaving
// it.
test('a login goes on behind the page that asks for an upgrade', async () => {
  app.control.answers({ operation: 'upgrade.createUpgradeCheck', answers: [{ status: 426 }] });
  app.control.answers({ operation: LAST_READ, answers: [{ hold: 'last' }] });
  const signingIn = start(singleSignOn);
  const { upgradeCheck } = UpgradeEndpoints.endpoints;
  // leave looks for the upgrade error in the store, so the 426 has to have arrived there before it
  // is called.
  await waitFor(() => expect(upgradeCheck.select()(app.store.getState()).isError).toBe(true));
  // Must neither abort nor reset: the login held at its last read still has to end in succeeded.
  act(() => result.current.leave());
  app.control.release({ hold: 'last' });
  expect(await act(() => signingIn)).toBe('succeeded');
});
