/** @jest-environment node */
import type { BroadcastUpdates } from './BroadcastUpdates';
import { EMAIL, startClient, until } from './startClient';

const HOUR_MS = 3_600_000;
/**
 * Must equal the delay in BroadcastUpdates.ts, which isn't exported: the test below recognises the
 * retry timer by it.
 */
const RETRY_MS = 5000;

let client: Awaited<ReturnType<typeof startClient>>;
let updates: BroadcastUpdates;
let userId: string | number;
// The id needs a signed-in user, and the private channel is subscribed with that id later.
beforeEach(async () => {
  client = await startClient();
  await client.signIn();
  userId = (await client.sdk.profile().getProfile()).id;
  updates = client.sdk.setUpBroadcastUpdates({ endpoint: client.url, channel: 'demo' });
});
afterEach(async () => {
  updates.disconnect();
  await client.close();
});

/**
 * Gives how many connections the event reached. Joining is asynchronous, so tests poll this with
 * `until`: 0 means that the channel isn't joined yet, or no longer.
 */
const tellSession = (status = 'active') =>
  client.control.event({
    event: 'listenToSessionChanged',
    email: EMAIL,
    payload: { session: { status } },
  })!.reached;
const tellLocation = () =>
  client.control.event({ event: 'listenToLocationChanged', payload: { location_id: 7 } })!.reached;

// Listeners are kept by event name, so the second registration replaces the first. The same user
// id also keeps the one subscription.
test('events reach the listener that was registered last, also after a new connection', async () => {
  const earlier = jest.fn();
  const sessions = jest.fn();
  const locations = jest.fn();
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId).listenToSessionChanged(earlier);
  updates.subscribeToPrivateChannel('user', userId).listenToSessionChanged(sessions);
  updates.subscribeToChannel('locations').listenToLocationChanged(locations);
  await until(() => tellSession() && tellLocation());
  await until(() => sessions.mock.calls.length && locations.mock.calls.length);

  updates.disconnect();
  // The backend has to notice the end first, or the next event could still count as reaching the
  // old connection.
  await until(() => !tellLocation());
  updates.connect();
  // Nothing is subscribed again here: the new socket joins the subscriptions kept from before, and
  // the listeners are still registered.
  await until(() => tellSession('stopping'));
  await until(() => sessions.mock.calls.length === 2);

  expect(earlier).not.toHaveBeenCalled();
  expect(sessions).toHaveBeenLastCalledWith({ session: { status: 'stopping' } });
  expect(locations).toHaveBeenCalledWith({ location_id: 7 });
});

test('a lost connection comes back by itself', async () => {
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId);
  await until(() => tellSession());

  client.control.live({ connected: false });
  expect(tellSession()).toBe(0);
  client.control.live({ connected: true });

  // No call on `updates` brings this about; once the socket is connected again, its `connect`
  // handler joins the kept subscription.
  await until(() => tellSession());
});

test('an expired token is renewed for the private channel', async () => {
  client.control.clock({ advanceMs: HOUR_MS });
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId);
  await until(() => tellSession());
  // One token is from signing in, the other from the renewal that the refused subscription set off
  // before it was sent again.
  expect(client.tokens).toHaveLength(2);
});

test('a private channel that a broken backend kept closed is tried again', async () => {
  const wait = setTimeout;
  // Only the retry runs at once; other timers, such as the 10 seconds for an answer, keep their
  // delay. `wait` holds the real function, since calling `setTimeout` here would come back to this
  // mock.
  const hurry = (act: () => void, delay?: number) => wait(act, delay === RETRY_MS ? 0 : delay);
  const timer = jest.spyOn(global, 'setTimeout').mockImplementation(hurry as typeof setTimeout);
  client.control.clock({ advanceMs: HOUR_MS });
  // A 503 doesn't end the login, so `join` plans a retry. That one refreshes a second time and
  // succeeds, hence the count of 2.
  client.control.answers({ operation: 'token.refresh', answers: [{ status: 503 }] });
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId);
  await until(() => tellSession());
  expect(client.countOf('token.refresh')).toBe(2);
  timer.mockRestore();
});

// `userId` still belongs to the user of `beforeEach`, whichever login is changed to here.
test.each([
  ['without a token', () => client.sdk.removeToken()],
  ["with another user's token", () => client.signIn('link@demo.test')],
])('the private channel stays closed %s', async (_, changeLogin) => {
  await changeLogin();
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId);
  updates.subscribeToChannel('locations');
  // The public channel proves that the connection stands. Without this wait, the 0 below could
  // just mean that nothing was connected yet.
  await until(() => tellLocation());
  expect(tellSession()).toBe(0);
});

test('a user who left hears nothing more', async () => {
  const listener = jest.fn();
  updates.connect();
  updates.subscribeToPrivateChannel('user', userId).listenToSessionChanged(listener);
  await until(() => tellSession());
  // The event counted just above may still be on its way. Leaving forgets the listener at once,
  // before the backend has confirmed anything, so a late event finds nobody.
  updates.leavePrivateChannel();
  await until(() => !tellSession());
  expect(listener).not.toHaveBeenCalled();
});
