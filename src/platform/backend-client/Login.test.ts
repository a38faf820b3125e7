/** @jest-environment node */
import { EMAIL, startClient, until } from './startClient';

const HOUR_MS = 3_600_000;
const REFRESH = 'token.refresh';

let client: Awaited<ReturnType<typeof startClient>>;
beforeEach(async () => {
  client = await startClient();
  await client.signIn();
});
afterEach(() => client.close());

/**
 * Starts all requests before waiting for any, and keeps failures as entries, so that a rejected
 * read doesn't end the test.
 */
const readProfiles = (count: number) =>
  Promise.allSettled(Array.from({ length: count }, () => client.sdk.profile().getProfile()));

test('one refresh serves all requests that meet an expired token', async () => {
  // All 20 requests may go out with the old token and come back with 401. The first starts the
  // renewal, the others wait for the same promise or find the token already replaced, and each is
  // sent again.
  client.control.clock({ advanceMs: HOUR_MS });

  const answers = await readProfiles(20);

  expect(answers.map(({ status }) => status)).toEqual(Array(20).fill('fulfilled'));
  expect(client.countOf(REFRESH)).toBe(1);
  expect(client.tokens).toHaveLength(2);
});

test('a refused refresh fails all requests with 401 and is not tried again', async () => {
  client.control.revoke({ email: EMAIL });

  // The sixth read starts after the first five have failed. The login is over by then, so its 401
  // leads to no further refresh and the count stays at 1.
  const answers = [...(await readProfiles(5)), ...(await readProfiles(1))];

  expect(answers).toEqual(
    Array(6).fill({
      status: 'rejected',
      reason: expect.objectContaining({ response: expect.objectContaining({ status: 401 }) }),
    }),
  );
  expect(client.countOf(REFRESH)).toBe(1);
});

test('a token that was renewed before a long sleep signs nobody out', async () => {
  const operation = 'profile.getProfile';
  // This request carries the first token, and its 401 is held back until that token's successor
  // has expired as well.
  client.control.answers({ operation, answers: [{ status: 401, hold: 'late' }] });
  const late = client.sdk.profile().getProfile();
  await until(() => client.countOf(operation));
  client.control.clock({ advanceMs: HOUR_MS });
  await readProfiles(1);
  client.control.clock({ advanceMs: HOUR_MS });
  // The late 401 finds a newer token and tries that one without using up its right to renew. The
  // second 401 then renews, and the third attempt succeeds. Were one retry the limit, the user
  // would be signed out.
  client.control.release({ hold: 'late' });
  await expect(late).resolves.toMatchObject({ email: EMAIL });
});

/**
 * A page isn't the backend's own word: the error has the `status` 401, which starts a renewal, but
 * no `response`.
 */
const PAGE = { status: 401, page: '<h1>Unauthorized</h1>' };

test('whoever refuses an expired token, only the backend ends the login', async () => {
  const operation = 'profile.getProfile';
  client.control.answers({ operation, answers: [PAGE] });
  await expect(client.sdk.profile().getProfile()).resolves.toMatchObject({ email: EMAIL });

  client.control.answers({ operation, answers: [PAGE] });
  // Now the backend itself refuses the refresh, so the page's 401 is turned into one with a
  // `response`, which does end the login.
  client.control.revoke({ email: EMAIL });
  await expect(client.sdk.profile().getProfile()).rejects.toMatchObject({
    response: { status: 401 },
  });
});

test('a server on the way that refuses everything ends no login', async () => {
  // The third operation is the one the SDK asks to find out whether the backend still answers
  // others. As it is refused too, the refusals before it count as silence.
  const operations = ['profile.getProfile', REFRESH, 'settings.getSettingOperator'];
  const refuse = (answers: object[]) =>
    operations.forEach((operation) => client.control.answers({ operation, answers, repeat: true }));
  refuse([{ status: 401, body: { message: 'Unauthorized' } }]);
  await expect(client.sdk.profile().getProfile()).rejects.toMatchObject({ response: undefined });
  // An empty list lifts the refusals. The same login must then still work, without signing in
  // again.
  refuse([]);
  await expect(client.sdk.profile().getProfile()).resolves.toMatchObject({ email: EMAIL });
});

test('a renewal without a new refresh token keeps the old one', async () => {
  const [first] = client.tokens;
  const body = { accessToken: 'second' };
  client.control.answers({ operation: REFRESH, answers: [{ body }] });
  client.control.clock({ advanceMs: HOUR_MS });
  // Nobody knows the second one: it is renewed by the first refresh token as well.
  await readProfiles(1);
  // The read before this one ends in a 401, because a call doesn't renew again the token it has
  // just got by renewing. This read starts with the second token and renews it, which makes three.
  await readProfiles(1);
  expect(client.tokens[1]).toEqual({ ...first, ...body });
  expect(client.tokens).toHaveLength(3);
});

// The last column is the status the caller sees: a 503 is the backend's own answer, while a cut
// connection and a page leave no `response`.
test.each([
  ['is cut off', { drop: true }, undefined],
  ['meets a hotspot', PAGE, undefined],
  ['meets a broken backend', { status: 503 }, 503],
])('a refresh that %s signs nobody out', async (_, answer, status) => {
  client.control.clock({ advanceMs: HOUR_MS });
  client.control.answers({ operation: REFRESH, answers: [answer] });

  const failure = await client.sdk
    .profile()
    .getProfile()
    .catch((error) => error);

  expect(failure.response?.status).toBe(status);
  // The bad answer was prepared for one refresh only. A failed renewal isn't kept, so this read
  // starts a new one.
  await expect(client.sdk.profile().getProfile()).resolves.toMatchObject({ email: EMAIL });
});

test.each([
  ['a logout', null],
  ['another login', { accessToken: 'another', refreshToken: 'another' }],
])('a refresh overtaken by %s stores no token', async (_, nextToken) => {
  client.control.clock({ advanceMs: HOUR_MS });
  client.control.answers({ operation: REFRESH, answers: [{ hold: 'refresh' }] });
  const answer = client.sdk.profile().getProfile();
  // The refresh must be under way before the login changes, or there would be nothing to overtake.
  await until(() => client.countOf(REFRESH));

  client.sdk.setToken(nextToken);
  client.control.release({ hold: 'refresh' });

  // A 401 would sign out the user who came next.
  await expect(answer).rejects.toMatchObject({ code: 'ERR_LOGIN_OVER', response: undefined });
  // Only the sign-in is counted: `setToken` doesn't report the token it is given, and the late
  // refresh is dropped before it is reported.
  expect(client.tokens).toHaveLength(1);
});
