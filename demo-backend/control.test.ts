/** @jest-environment node */
import axios from 'axios';

import { EMAIL, PASSWORD, startClient } from '@/platform/backend-client/startClient';

let client: Awaited<ReturnType<typeof startClient>>;
beforeAll(async () => {
  // One backend serves all tests, as starting it takes time. The reset before each test takes back
  // scripts, state and log.
  client = await startClient();
});
beforeEach(() => client.control.reset());
afterAll(() => client.close());

/** As a journey or a person does it. */
const control = (method: string, path: string, data?: object, headers = {}) =>
  axios.request({
    method,
    url: `${client.url}/__control/${path}`,
    data,
    headers,
    // A refusal comes back as an answer instead of an exception, so that tests can compare its
    // status.
    validateStatus: () => true,
  });

const readCurrencies = () => client.sdk.cache().getCurrencies();

test('the next answers are scripted, then the backend answers again', async () => {
  // Each read uses up one answer. The third has only a delay, so what arrives is the backend's own
  // list, with the euro in it.
  const answers = [{ status: 500 }, { body: { '9': {} } }, { delayMs: 1 }];
  await control('POST', 'answers', { operation: 'cache.getCurrencies', answers });

  await expect(readCurrencies()).rejects.toMatchObject({ response: { status: 500 } });
  await expect(readCurrencies()).resolves.toEqual({ '9': {} });
  await expect(readCurrencies()).resolves.toHaveProperty('1.code', 'EUR');
});

test('a script is repeated until the next one', async () => {
  const script = { operation: 'cache.getCurrencies', answers: [{ drop: true }], repeat: true };
  client.control.answers(script);
  await expect(readCurrencies()).rejects.toThrow();
  await expect(readCurrencies()).rejects.toThrow();
  // An empty list takes the place of the repeated script, which would otherwise go on dropping the
  // connection.
  client.control.answers({ operation: 'cache.getCurrencies', answers: [] });
  await expect(readCurrencies()).resolves.toBeTruthy();
});

test.each([[{ drop: true }], [{ status: 504 }], [{ body: {} }], [{ page: '<h1>Busy</h1>' }]])(
  'what was asked is done, and %j is all that is heard of it',
  async (answer) => {
    const { sdk } = client;
    await client.signIn();
    const operation = 'profile.createProfileFavoriteWithLocationId';
    // The request takes effect although the client hears of a lost connection, an error or a
    // strange page. That is how an app can be tested that must not take a failed answer for a
    // failed action.
    client.control.answers({ operation, answers: [{ carriedOut: true, ...answer }] });
    await sdk
      .profile()
      .createProfileFavoriteWithLocationId(6)
      .catch(() => {});
    // Asked through another operation, which has no script, so it shows what the backend has
    // really stored.
    expect((await sdk.profile().getProfileFavorite()).favoritesIds).toContain(6);
    expect(client.control.log().find((entry) => entry.operation === operation)?.isDone).toBe(true);
  },
);

test('an answer waits behind its gate, and a gate once opened stays open', async () => {
  const operation = 'cache.getCurrencies';
  client.control.answers({ operation, answers: [{ hold: 'later' }, { hold: 'later' }] });
  let isAnswered = false;
  const answer = readCurrencies().then(() => {
    isAnswered = true;
  });
  // Waits until the request is in the log. Before that, "not answered" would be true of a request
  // that never arrived, and would prove nothing about the gate.
  while (!client.control.log().length) await new Promise((resolve) => setTimeout(resolve, 5));
  expect(isAnswered).toBe(false);

  await control('POST', 'release', { hold: 'later' });
  await answer;
  // This read takes the second scripted answer, with the same gate. It would hang here if a
  // release let only one request through.
  await expect(readCurrencies()).resolves.toBeTruthy();
});

test('the log tells who asked what, without secrets', async () => {
  await client.signIn();
  await client.sdk.profile().updateProfile({
    oldPassword: PASSWORD,
    password: 'N3w-word',
    confirmedPassword: 'N3w-word',
  });
  const { data } = await control('GET', 'log');

  // The list has to match in length, too: two requests of the app, and none for the control's own
  // read of the log.
  expect(data).toMatchObject([
    { operation: 'token.password', token: null, args: [{ email: EMAIL, password: '***' }] },
    { operation: 'profile.updateProfile', token: EMAIL, status: 200 },
  ]);
  const text = JSON.stringify(data);
  // Old and new password, the client's secret and the newest access token. What is left after the
  // filter names the one that leaked.
  const secrets = [PASSWORD, 'N3w-word', 'demo-secret', client.tokens.at(-1)!.accessToken];
  expect(secrets.filter((secret) => text.includes(secret))).toEqual([]);

  await control('DELETE', 'log');
  expect(client.control.log()).toEqual([]);
});

test('any value of the state can be read and changed, and a reset forgets it', async () => {
  const path = 'settings.global.theme';
  // Changed through HTTP and read through the app's client, so both are shown to work on the same
  // state.
  await control('POST', 'state', { path, value: 'DARK' });
  await expect(client.sdk.settings().getSettingGlobal('DE')).resolves.toMatchObject({
    theme: 'DARK',
  });
  expect((await control('GET', `state?path=${path}`)).data).toBe('DARK');

  // The seed is laid over the initial state: decimals become 0, while the date format beside them
  // stays and the theme is back at its first value.
  await control('POST', 'reset', { seed: { settings: { localization: { decimals: 0 } } } });
  expect(client.control.state({ path: 'settings' })).toMatchObject({
    global: { theme: 'USER_SELECTED' },
    localization: { decimals: 0, date_format: expect.any(String) },
  });
});

// A path that leads through something unknown or inherited gives 404, as does an unknown gate or
// person. A value, name or action that is not accepted gives 400.
test.each([
  ['POST', 'state', { path: '__proto__.polluted', value: true }, 404],
  ['POST', 'state', { path: 'settings.__proto__', value: { polluted: true } }, 400],
  ['POST', 'state', { path: 'settings.constructor.prototype.polluted', value: true }, 404],
  ['POST', 'state', { path: 'settings.nowhere.theme', value: 'DARK' }, 404],
  ['POST', 'answers', { operation: 'cache.getMoney', answers: [] }, 400],
  ['POST', 'release', { hold: 'nothing' }, 404],
  ['POST', 'event', { event: 'listenToRumours' }, 400],
  ['POST', 'revoke', { email: 'nobody@demo.test' }, 404],
  ['POST', 'clock', { now: 'tomorrow' }, 400],
  ['POST', 'session', { email: EMAIL, do: 'dance' }, 400],
])('%s %s %j says what is wrong', async (method, path, values, status) => {
  const answer = await control(method, path, values);
  expect(answer).toMatchObject({ status, data: { message: expect.any(String) } });
  // A new object inherits from the common prototype, so it would show the property if a path had
  // reached that far.
  expect(({} as any).polluted).toBeUndefined();
});

// Browsers send the origin "null" for pages such as sandboxed frames. In the last case the name
// may lead to this machine, but the host header still carries the foreign name.
test.each([
  ['a page of another site', { origin: 'https://example.com' }],
  ['a page without an origin', { origin: 'null' }],
  ['a name bent to this machine', { host: 'example.com:4000' }],
])('%s can not drive it', async (_, headers) => {
  expect(await control('POST', 'reset', {}, headers)).toMatchObject({ status: 403 });
  // Reading is refused as well as changing, since the state and the log tell about persons.
  expect(await control('GET', 'state', undefined, headers)).toMatchObject({ status: 403 });
});

test('all times come from its clock', async () => {
  // Set far from the present, so that a time taken from the machine's own clock would stand out.
  // Both the answer and the mail sent for it are checked.
  await control('POST', 'clock', { now: '2030-05-01T10:00:00Z' });
  const { createdAt } = await client.sdk.registration().createLoginLink({ email: EMAIL });
  expect(createdAt).toMatch(/^2030-05-01T10:00/);
  expect(client.control.mailbox()[0]!.at).toMatch(/^2030-05-01T10:00/);
});
