/** @jest-environment node */
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';

import { rememberCharge, selectCarsOnCable } from '@/backend/session/charges';
import { setGuestCharge } from '@/backend/session/guestCharge';

import { setIsAuthenticated } from '../authentication/authenticationSlice';
import { operatorSetupActions } from '../operator-setup/operatorSetupActions';
import { OperatorStorage } from '../operator-setup/OperatorStorage';
import { SettingsEndpoints } from '../settings/SettingsEndpoints';
import { startStore } from '../start/startStore';
import { AuthStorage, Storage, UserStorage } from '../storage';
import { holdStartReads } from './holdStartReads';
import { restoreLogin } from './restoreLogin';
import { useBootstrapApp } from './useBootstrapApp';

const { getLoginAndSignupSettings } = SettingsEndpoints.endpoints;
const { selectOperatorCountry, reselectOperatorCountry } = operatorSetupActions;

let app: Awaited<ReturnType<typeof startStore>>;
let stopReads: () => void;

async function install(country: string | null) {
  Storage.clearAllKeys();
  OperatorStorage.setOperatorCountry(country);
  app = await startStore();
}
afterEach(async () => {
  cleanup();
  stopReads();
  await app.stop();
});

/** Starts like the app does, with what is stored by now. */
async function start() {
  await restoreLogin(app.store.dispatch);
  stopReads = holdStartReads(app.store);
  return renderHook(useBootstrapApp, { wrapper: app.Frame }).result;
}
type Start = Awaited<ReturnType<typeof start>>;

const opened = (result: Start) => waitFor(() => expect(result.current.isBootstrapped).toBe(true));
const failed = (result: Start) => waitFor(() => expect(result.current.hasError).toBe(true));
const settled = (result: Start) =>
  waitFor(() => expect(result.current.isBootstrapping).toBe(false));

const answer = (status: number, ...operations: string[]) =>
  operations.forEach((operation) =>
    app.control.answers({ operation, answers: [{ status }], repeat: true }),
  );
const heal = (...operations: string[]) =>
  operations.forEach((operation) => app.control.answers({ operation, answers: [] }));

test('a retry asks again for what failed and is needed', async () => {
  const needed = ['content.getContent', 'settings.getSettingPayments'];
  const unneeded = ['sessions.getSessionActive', 'embeddedWebApps.getEmbeddedUrls'];
  await install('NL');
  await app.signIn('full');
  answer(500, ...needed, ...unneeded);
  const result = await start();
  await failed(result);
  await settled(result);
  expect(result.current.isBootstrapped).toBe(false);

  heal(...needed, ...unneeded);
  app.takeAsked();
  act(result.current.revalidate);
  await opened(result);
  expect(app.takeAsked().sort()).toEqual(needed);
});

test.each([
  ['opens, whatever else the backend refuses', 426, true],
  ['fails', 500, false],
])('an upgrade check answered %s (%d)', async (_, status, isBootstrapped) => {
  await install('NL');
  answer(status, 'upgrade.createUpgradeCheck', 'content.getTerms');
  const result = await start();
  await settled(result);
  expect(result.current).toMatchObject({ isBootstrapped, hasError: !isBootstrapped });
});

const bootstrap = (isBootstrapping: boolean, isBootstrapped: boolean) =>
  waitFor(() =>
    expect(app.store.getState().bootstrap).toEqual({ isBootstrapping, isBootstrapped }),
  );

test('each choice of a country asks for its terms and for the way to sign in there', async () => {
  await install(null);
  const { dispatch, getState } = app.store;
  await opened(await start());
  await bootstrap(false, false);

  for (const [country, loginType] of [
    ['LT', 'sso'],
    ['BG', 'login_link'],
    ['BG', 'login_link'],
  ] as const) {
    act(() => dispatch(reselectOperatorCountry()));
    app.takeAsked();
    act(() => dispatch(selectOperatorCountry(country)));
    await bootstrap(true, false);
    await bootstrap(false, true);
    expect(getLoginAndSignupSettings.select()(getState()).data).toMatchObject({ loginType });
    expect(app.takeAsked()).toContain('content.getTerms');
  }
});

test.each([null, 'LT'])("the operator's own country takes the place of %s", async (stored) => {
  await install(stored);
  const body = { isEnabled: false, countries: [], defaultCountry: 'BG' };
  app.control.answers({ operation: 'settings.getSettingOperator', answers: [{ body }] });
  await opened(await start());
  expect(getLoginAndSignupSettings.select()(app.store.getState()).data).toMatchObject({
    loginType: 'login_link',
  });
  for (const operation of ['content.getTerms', 'content.getContent']) {
    const asked = app.control.log().filter((entry) => entry.operation === operation);
    expect(asked.at(-1)?.args).toEqual(['BG']);
  }
});

test('a new country that can not be read shows the error view of the start', async () => {
  await install(null);
  const result = await start();
  await opened(result);
  answer(500, 'settings.getSettingPayments');
  act(() => app.store.dispatch(selectOperatorCountry('NL')));
  await waitFor(() =>
    expect(result.current).toMatchObject({ hasError: true, isBootstrapped: false }),
  );

  heal('settings.getSettingPayments');
  act(result.current.revalidate);
  await opened(result);
  await bootstrap(false, true);
});

test('a guest whose login is over starts signed out', async () => {
  await install('NL');
  await app.signIn('full');
  AuthStorage.setIsAdHoc(true);
  app.control.revoke({ email: 'full@demo.test' });
  const result = await start();
  await opened(result);
  expect(app.store.getState()).toMatchObject({
    authentication: { isAdHoc: false, isAuthenticated: false },
    globalErrors: { userUnAuth: {} },
  });
});

test.each([
  ['charges', { status: 'active' }, true],
  ['waits for his car', { status: 'starting' }, true],
  ['has charged', { status: 'finished' }, false],
  ['has left his steps', null, false],
  ['may charge, for all that anybody can tell,', undefined, true],
])('a guest who %s (%j) is one at the next start: %s', async (_, session, isGuest) => {
  await install('NL');
  await app.signIn('full');
  app.store.dispatch(setIsAuthenticated(false));
  AuthStorage.setIsAdHoc(true);
  const operation = 'sessions.getSessionActive';
  const body = { session: session && { id: 5, ...session } };
  const answers = [session === undefined ? { status: 503 } : { body }];
  app.control.answers({ operation, answers, repeat: true });
  await opened(await start());
  expect(app.store.getState().authentication).toMatchObject({
    isAdHoc: isGuest,
    isAuthenticationSkipped: isGuest,
  });
  expect(AuthStorage.getAuthToken() !== null).toBe(isGuest);
});

test('a guest whose charge was over and paid while the app was closed is one no longer', async () => {
  await install('NL');
  await app.signIn('full');
  app.store.dispatch(setIsAuthenticated(false));
  AuthStorage.setIsAdHoc(true);
  app.store.dispatch(setGuestCharge({ startedAt: Date.now(), sessionId: 76 }));
  const session = { id: 76, evseId: '5001', status: 'finished', paymentStatus: 'paid' };
  const operation = 'sessions.getSessionBySessionId';
  app.control.answers({ operation, answers: [{ body: { session } }], repeat: true });
  await opened(await start());
  expect(app.store.getState().authentication.isAdHoc).toBe(false);
});

test.each([
  ['his car has charged', 'finish', ['finished']],
  ['one of his cars has charged and another one does', 'finish', ['finished', 'active']],
  ['no car came', 'expire', ['expired']],
])('%s while the app was closed', async (_, end, statuses) => {
  const email = 'full';
  await install('NL');
  await app.signIn(email);
  app.control.session({ email, do: 'start', evseId: 11 });
  const { id } = app.control.state({ path: 'sessions.0' }) as { id: number };
  const session = { id, evseId: '5001', status: 'starting' } as never;
  app.store.dispatch(rememberCharge(session));
  if (end === 'finish') app.control.session({ email, do: 'plugIn' });
  app.control.session({ email, do: end });
  if (statuses.length > 1) {
    app.control.session({ email, do: 'start', evseId: 12 });
    app.control.session({ email, do: 'plugIn' });
  }
  await opened(await start());
  await waitFor(() => {
    const cars = Object.values(selectCarsOnCable(app.store.getState()));
    expect(cars.map(({ status }) => status)).toEqual(statuses);
  });
});

test.each([
  ['USER_SELECTED', 'LIGHT'],
  ['DARK', 'DARK'],
])('the operator wants the theme %s: %s', async (theme, expected) => {
  await install('NL');
  UserStorage.setUserTheme('LIGHT');
  app.control.changeState({ path: 'settings.global.theme', value: theme });
  await opened(await start());
  expect(UserStorage.getUserTheme()).toBe(expected);
  expect(app.store.getState().settings.userTheme).toBe(expected);
});
