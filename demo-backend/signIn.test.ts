/** @jest-environment node */
import { EMAIL, PASSWORD, startClient } from '@/platform/backend-client/startClient';

let client: Awaited<ReturnType<typeof startClient>>;
beforeAll(async () => {
  client = await startClient();
});
beforeEach(() => client.control.reset());
afterAll(() => client.close());

type Client = typeof client;

const lastMessage = () => client.control.mailbox().at(-1)!;
const lastWord = () => lastMessage().link!.split('/').at(-1)!;

const NEW_DRIVER = 'new@demo.test';
const register = ({ sdk }: Client, email: string, password: string) =>
  sdk.register(email, password, 'NL', undefined, 'de');

test.each<[string, (client: Client) => Promise<any>, object]>([
  ['a password', ({ sdk }) => sdk.acquireToken('FULL@demo.test', PASSWORD), { email: EMAIL }],
  [
    'a login link',
    async ({ sdk }) => {
      await sdk.registration().createLoginLink({ email: 'link@demo.test' });
      return sdk.acquireLoginLinkToken(lastWord());
    },
    { email: 'link@demo.test' },
  ],
  [
    'a six-digit code',
    async ({ sdk }) => {
      await sdk.registration().createLoginLink({ email: 'link@demo.test' });
      expect(lastMessage().code).toMatch(/^\d{6}$/);
      return sdk.acquireOtpCodeToken(lastMessage().code!);
    },
    { email: 'link@demo.test' },
  ],
  [
    "an identity provider's token",
    ({ sdk }) => sdk.loginGrantType('google-token', 'third-party', 'google', ''),
    { email: EMAIL },
  ],
  [
    "an identity provider's record",
    ({ sdk }) =>
      sdk.loginGrantType('{"accessToken":"single-sign-on-token"}', 'third-party', 'auth0', ''),
    { email: EMAIL },
  ],
  [
    'a registration',
    (someone) => register(someone, NEW_DRIVER, PASSWORD),
    { email: NEW_DRIVER, locale: 'de' },
  ],
  ['no account', ({ sdk }) => sdk.acquireAdHocToken(), { isAdHoc: true }],
])('one can sign in with %s', async (_, acquire, profile) => {
  client.sdk.setToken(await acquire(client));
  await expect(client.sdk.profile().getProfile()).resolves.toMatchObject(profile);
});

test.each<[string, (client: Client) => Promise<any>]>([
  ['a wrong password', ({ sdk }) => sdk.acquireToken(EMAIL, 'wrong')],
  ['an unknown address', ({ sdk }) => sdk.acquireToken(NEW_DRIVER, PASSWORD)],
  ['a wrong code', ({ sdk }) => sdk.acquireOtpCodeToken('000000')],
  [
    'a used code',
    async ({ sdk }) => {
      await sdk.registration().createLoginLink({ email: EMAIL });
      await sdk.acquireOtpCodeToken(lastMessage().code!);
      return sdk.acquireLoginLinkToken(lastWord());
    },
  ],
  [
    'an old code',
    async ({ sdk, control }) => {
      await sdk.registration().createLoginLink({ email: EMAIL });
      control.clock({ advanceMs: 10 * 60_000 });
      return sdk.acquireOtpCodeToken(lastMessage().code!);
    },
  ],
  [
    "another provider's token",
    ({ sdk }) => sdk.loginGrantType('google-token', 'third-party', 'apple', ''),
  ],
])('%s is refused with 400', async (_, acquire) => {
  await expect(acquire(client)).rejects.toMatchObject({ response: { status: 400 } });
});

test.each([
  [EMAIL, PASSWORD, { email: [expect.stringContaining('already')] }],
  ['nobody', PASSWORD, { email: [expect.any(String)] }],
  [NEW_DRIVER, 'abc', { password: Array(4).fill(expect.any(String)) }],
  [NEW_DRIVER, 'Abcdefg 1', { password: [expect.stringContaining('special')] }],
])('%s can not register with "%s"', async (email, password, errors) => {
  await expect(register(client, email, password)).rejects.toMatchObject({
    response: { status: 422, data: { message: expect.any(String), errors } },
  });
});

test('a forgotten password is replaced through the link, and its logins end', async () => {
  const { sdk } = client;
  await client.signIn();
  await sdk.registration().createProfileForgottenPassword({ email: EMAIL });
  const reset = { email: EMAIL, password: 'N3w-word', password_confirmation: 'N3w-word' };
  await sdk.registration().createPasswordReset({ ...reset, token: lastWord() });

  await expect(sdk.profile().getProfile()).rejects.toMatchObject({ response: { status: 401 } });
  await expect(sdk.acquireToken(EMAIL, PASSWORD)).rejects.toThrow();
  await expect(sdk.acquireToken(EMAIL, 'N3w-word')).resolves.toBeTruthy();
});

test('an expired login is renewed, an ended one is not', async () => {
  const { sdk, control, tokens } = client;
  await client.signIn();
  const known = tokens.length;
  control.clock({ advanceMs: 60 * 60_000 });
  await sdk.profile().getProfile();
  expect(tokens).toHaveLength(known + 1);

  control.revoke({ email: EMAIL });
  await expect(sdk.profile().getProfile()).rejects.toMatchObject({ response: { status: 401 } });
  await expect(sdk.settings().getSettingGlobal()).resolves.toBeTruthy();
  await expect(sdk.registration().createLogout()).resolves.toBeUndefined();
});

test('logout ends this login and no other', async () => {
  const { sdk } = client;
  const other = await sdk.acquireToken(EMAIL, PASSWORD);
  await client.signIn();
  await sdk.registration().createLogout();
  await expect(sdk.profile().getProfile()).rejects.toMatchObject({ response: { status: 401 } });
  sdk.setToken(other);
  await expect(sdk.profile().getProfile()).resolves.toBeTruthy();
});

test('an address and a phone number are verified by code or link', async () => {
  const { sdk, control, url } = client;
  await client.signIn('unverified@demo.test');
  await sdk.profile().createProfileResendCode({ type: 'phone' });
  await sdk.profile().createProfileVerify({ type: 'phone', code: lastMessage().code! });
  await sdk.profile().createProfileResendCode({ type: 'email' });
  const { pathname, search } = new URL(lastMessage().link!);
  await expect(sdk.get(url + pathname + decodeURIComponent(search))).rejects.toThrow('403');
  await sdk.get(url + pathname + search);

  expect(control.log().at(-1)).toMatchObject({
    operation: 'pages.verifyEmail',
    args: [{ code: '***' }],
  });
  expect(control.state({ path: 'accounts.unverified.profile' })).toMatchObject({
    phone_verified_at: expect.any(String),
    email_verified_at: expect.any(String),
  });
});
