/** @jest-environment node */
import { io, type Socket } from 'socket.io-client';

import { Paths } from '@/platform/backend-client/protocol';
import { EMAIL, startClient } from '@/platform/backend-client/startClient';

/**
 * New for each test: a client with its own control, one signed-in login and one socket.
 */
let client: Awaited<ReturnType<typeof startClient>>;
let socket: Socket;
/**
 * Must be called before the step that causes the event, since `once` can't report one that has
 * passed.
 */
const happens = (event: string) => new Promise((resolve) => socket.once(event, resolve));

beforeEach(async () => {
  client = await startClient();
  await client.signIn();
  // `forceNew` keeps tests from sharing a connection that socket.io would reuse, and the short
  // delay keeps the reconnecting test quick.
  socket = io(client.url, {
    path: Paths.live,
    transports: ['websocket'],
    forceNew: true,
    reconnectionDelay: 10,
  });
  await happens('connect');
});
afterEach(async () => {
  socket.close();
  await client.close();
});

const subscribe = (request: unknown) => socket.emitWithAck('subscribe', request);
/**
 * A valid request, of which the tests spoil one field at a time.
 */
const ownChannel = () => ({
  channel: 'user',
  userId: 1,
  accessToken: client.tokens.at(-1)!.accessToken,
});
const tell = () =>
  client.control.event({ event: 'listenToSessionChanged', email: EMAIL, payload: { session: 7 } });

test("only the user's own token opens the private channel", async () => {
  expect(await subscribe({ ...ownChannel(), userId: 2 })).toBe(401);
  expect(await subscribe({ ...ownChannel(), accessToken: undefined })).toBe(401);
  expect(await subscribe(null)).toBe(401);
  // None of the three refusals left a login on the socket, so the event finds nobody.
  expect(tell()).toEqual({ reached: 0 });

  expect(await subscribe(ownChannel())).toBe(200);
  const heard = happens('listenToSessionChanged');
  expect(tell()).toEqual({ reached: 1 });
  expect(await heard).toEqual({ session: 7 });
});

test('private events end with the login, public ones go on', async () => {
  await subscribe(ownChannel());
  await subscribe({ channel: 'locations' });
  // The socket stays open after the logout. What stops the private event is `tellUser`, which
  // looks for the login in the world's list each time.
  await client.sdk.registration().createLogout();

  expect(tell()).toEqual({ reached: 0 });
  const event = 'listenToLocationChanged';
  expect(client.control.event({ event, payload: { location_id: 5 } })).toEqual({ reached: 1 });
});

test('a cut connection comes back by itself when it is restored', async () => {
  const lost = happens('disconnect');
  client.control.live({ connected: false });
  await lost;
  // Shows that newcomers are turned away too, not just that the open connection was cut. The
  // client makes this attempt by itself.
  const refused = new Promise((resolve) => socket.io.once('reconnect_error', resolve));
  await refused;
  expect(socket.connected).toBe(false);

  const restored = happens('connect');
  client.control.live({ connected: true });
  await restored;
});
