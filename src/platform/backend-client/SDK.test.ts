/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';

import type { Operation } from './Operation';
import { operations } from './operations';
import { EMAIL, startClient, until } from './startClient';

let client: Awaited<ReturnType<typeof startClient>>;
// One client serves the whole file, so prepared answers, headers and the login last beyond a test
// unless it resets them. The timeout replaces the defaults for reads and writes, and lies below
// the 5000 ms delay used further down.
beforeAll(async () => {
  client = await startClient({ timeoutMs: 1500 });
});
afterAll(() => client.close());

const lastRequest = () => client.control.log().at(-1)!;

/**
 * Makes a row of every operation there is, so a new one is tested without being added here.
 * `getProfile` in the group `profile` becomes "profile.getProfile".
 */
const calls = Object.entries(operations).flatMap(([group, members]) =>
  Object.entries<Operation>(members).map(([name, { names }]) => ({
    operation: `${group}.${name}`,
    call: (values: unknown[]) => (client.sdk as any)[group]()[name](...values),
    names,
  })),
);

test.each(calls)('$operation reaches the backend as it was called', async (entry) => {
  const { operation, call, names } = entry;
  // Each value contains its own name, which shows swapped arguments, and characters with a meaning
  // in addresses. The "%2F" must arrive as these three characters, not as a slash.
  const values = names.map((name) => (name === 'body' ? { operation } : `${name} / ?&=+%2F ü`));
  // A 500 needs no valid body and isn't weighed by a further request to the settings, so the last
  // request in the log is still the one under test.
  client.control.answers({ operation, answers: [{ status: 500 }] });

  await expect(call(values)).rejects.toMatchObject({ response: { status: 500 } });
  expect(lastRequest()).toMatchObject({ operation, args: values });
});

test('the backend gets numbers, texts, flags, lists and absent values as such', async () => {
  const { getPins } = client.sdk.locations();
  await getPins(-1.5, 2, 0, 10, 500, true, false, undefined, ['type2', 'ccs2'], 22);
  // The absent value arrives as null, which keeps the later ones in their places.
  expect(lastRequest().args).toEqual([
    -1.5,
    2,
    0,
    10,
    500,
    true,
    false,
    null,
    ['type2', 'ccs2'],
    22,
  ]);

  client.control.answers({ operation: 'sessions.getProfileSessionStats', answers: [{ body: {} }] });
  await client.sdk.sessions().getProfileSessionStats('0', '', undefined);
  // "0" stays a text, unlike the 0 above, and an absent value at the end leaves no entry.
  expect(lastRequest().args).toEqual(['0', '']);
});

test.each(['', '.', '..'])('an id "%s" is refused: it would lead elsewhere', async (id) => {
  // The unchanged length of the log shows that the call failed before anything was sent.
  const requests = client.control.log().length;
  await expect(client.sdk.profile().deleteProfileFavorite(id)).rejects.toThrow('locationId');
  expect(client.control.log()).toHaveLength(requests);
});

test.each([
  [
    'a refusal',
    { status: 422, body: { message: 'No.', errors: { email: ['Taken.'] }, sessionId: 7 } },
    {
      response: {
        status: 422,
        data: { message: 'No.', errors: { email: ['Taken.'] }, sessionId: 7 },
      },
    },
  ],
  ['a refusal without words', { status: 500 }, { response: { status: 500, data: {} } }],
  ['a cut connection', { drop: true }, { response: undefined }],
  ['no answer in time', { delayMs: 5000 }, { response: undefined, code: 'ECONNABORTED' }],
])('%s arrives in one shape', async (_, answer, failure) => {
  client.control.answers({ operation: 'cache.getCurrencies', answers: [answer] });
  await expect(client.sdk.cache().getCurrencies()).rejects.toMatchObject({
    message: expect.any(String),
    ...failure,
  });
});

const REFUSAL = { status: 404, body: { message: 'Not found.' } };
const UNKNOWN = { status: 401, body: { message: 'Unauthorized' } };

// The columns are the answer to the profile, the answer to the settings request that checks on the
// backend, and the status left for the caller. `{}` leaves the backend's ordinary answer.
test.each([
  ['says so itself', REFUSAL, {}, 404],
  ['is hidden by a page', { status: 403, page: '<h1>Forbidden</h1>' }, {}, undefined],
  ['is hidden by a server without a word', { status: 404, page: '' }, {}, undefined],
  ['is hidden by a server that refuses everything', REFUSAL, REFUSAL, undefined],
  ['is hidden by a server that knows no login', UNKNOWN, UNKNOWN, undefined],
  [
    'is hidden by a server that shows a page otherwise',
    REFUSAL,
    { page: '<h1>', status: 200 },
    undefined,
  ],
])('a refusal counts where the backend %s', async (_, answer, toOthers, status) => {
  // The profile is among the operations whose refusals are weighed. For most others, a 404 would
  // reach the caller without a second request.
  client.control.answers({ operation: 'profile.getProfile', answers: [answer] });
  client.control.answers({ operation: 'settings.getSettingOperator', answers: [toOthers] });
  const failure = await client.sdk
    .profile()
    .getProfile()
    .catch((error) => error);
  expect(failure.response?.status).toBe(status);
  // A page has no `response` and isn't weighed, so the answer prepared for the check may still be
  // waiting; later tests share this client.
  client.control.answers({ operation: 'settings.getSettingOperator', answers: [] });
});

test('a login that the user gives up fails as a request given up', async () => {
  const user = new AbortController();
  // The delay keeps the request open while it is aborted, and is shorter than the client's
  // timeout, which would give the same code.
  client.control.answers({ operation: 'token.third-party', answers: [{ delayMs: 1000 }] });
  const login = client.sdk.loginGrantType('token', 'third-party', 'auth0', 'NL', user.signal);
  user.abort();
  await expect(login).rejects.toMatchObject({ code: 'ECONNABORTED', response: undefined });
});

// A 401 sets off a renewal wherever a login sends a request, so refused credentials need another
// status.
test('wrong credentials are a 400, for 401 means an expired login', async () => {
  await expect(client.sdk.acquireToken(EMAIL, 'wrong')).rejects.toMatchObject({
    response: { status: 400 },
  });
});

test('every request tells the device, the language and the country last given', async () => {
  const { sdk } = client;
  sdk.setLanguage('de');
  sdk.setInternalAppVersion('1.2.3');
  sdk.setDeviceId('device-1');
  sdk.setPlatform('ios');
  await sdk.settings().getSettingGlobal('DE');
  // Neither this call nor the next replaces the "DE" from above: an empty or absent country leaves
  // the header as it was.
  await sdk.content().getContent('');
  await sdk.settings().getSettingLoginAndSignup();

  expect(lastRequest().headers).toMatchObject({
    'accept-language': 'de',
    'x-app-version': '1.2.3',
    'x-device-id': 'device-1',
    'x-platform': 'ios',
    'x-country': 'DE',
  });
});

// A second server on its own port, and so of another origin. It notes the names of the headers it
// gets and answers everything with a page.
describe('another server', () => {
  const requests: string[][] = [];
  const server = createServer((request, response) => {
    requests.push(Object.keys(request.headers));
    response.end('<p>Terms</p>');
  });
  let url: string;
  beforeAll(async () => {
    // Port 0 lets the system choose a free one, so the address is known only once the server
    // listens.
    await new Promise<void>((resolve) => server.listen(0, resolve));
    url = `http://localhost:${(server.address() as AddressInfo).port}`;
  });
  afterAll(() => server.close());

  test('gives its documents without learning who asks', async () => {
    // Device and login are set first, so that there is something that could be passed on.
    client.sdk.setDeviceId('device-1');
    await client.signIn();

    await expect(client.sdk.get(`${url}/terms`)).resolves.toBe('<p>Terms</p>');

    // Fails if a single header name matches. Node gives the names in lower case, so the pattern
    // needs no other spelling.
    expect(requests.at(-1)).not.toEqual(
      expect.arrayContaining([expect.stringMatching(/^(authorization|x-.*)$/)]),
    );
  });

  test('can not pass for the backend', async () => {
    const { sdk } = client;
    const { apiHost } = sdk;
    // The SDK reads the host anew for each request. The page that comes back with status 200 isn't
    // the answer the operation expects, so the call fails; the old host is put back for the tests
    // that follow.
    sdk.apiHost = url;
    await expect(sdk.cache().getCurrencies()).rejects.toMatchObject({ code: 'ERR_BAD_RESPONSE' });
    sdk.apiHost = apiHost;
  });
});

test('only web addresses are read', async () => {
  await expect(client.sdk.get('file:///etc/hosts')).rejects.toThrow('web addresses');
});

test('an answer from before a write is no answer any more', async () => {
  const { control, countOf, sdk, signIn } = client;
  await signIn();
  const operation = 'profile.getProfileFavorite';
  // This answer is made before the favourite exists and only delivered after it, so it can't
  // contain 5.
  control.answers({ operation, answers: [{ carriedOut: true, hold: 'older' }] });
  const reading = sdk.profile().getProfileFavorite();
  // The read has to begin before the write: it remembers the number of finished writes at its
  // start. When that has grown by the time the answer arrives, the read is sent again, and the
  // second answer contains 5.
  await until(() => countOf(operation));
  await sdk.profile().createProfileFavoriteWithLocationId(5);
  control.release({ hold: 'older' });
  expect((await reading).favoritesIds).toContain(5);

  // Without this, the reads from above would count, and the wait below would end at once.
  control.clearLog();
  control.answers({ operation, answers: [{ hold: 'same' }] });
  const again = sdk.profile().getProfileFavorite();
  await until(() => countOf(operation));
  // This sends a body but doesn't count as a write, so the read under way stays valid and is sent
  // only once.
  await sdk.sessions().optionsSessionStart({ evseId: '11' });
  control.release({ hold: 'same' });
  await again;
  expect(countOf(operation)).toBe(1);
});
