/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { startStore } from '@/core/start/startStore';

import { fetchLocations, selectOutdatedLocations } from '../map';
import { ProfileEndpoints } from '../profile/ProfileEndpoints';
import { SessionEndpoints } from '../session/SessionEndpoints';
import { useBroadcastUpdates } from './useBroadcastUpdates';

const { getProfile } = ProfileEndpoints.endpoints;
const { getActiveSession } = SessionEndpoints.endpoints;
const email = 'full@demo.test';

let app: Awaited<ReturnType<typeof startStore>>;
const send = (event: string, payload: object) =>
  waitFor(() => expect(app.control.event({ event, email, payload }).reached).toBe(1));

beforeAll(async () => {
  app = await startStore();
  await app.signIn('full');
  await app.store.dispatch(getProfile.initiate());
});
afterAll(() => app.stop());

test('what happens to the user shows at once, while somebody looks at the app', async () => {
  const { unmount } = renderHook(() => useBroadcastUpdates(1), { wrapper: app.Frame });

  await send('listenToSessionChanged', { session: { id: 5, status: 'active' } });
  await waitFor(() =>
    expect(getActiveSession.select()(app.store.getState()).data?.session?.status).toBe('active'),
  );

  await send('listenToSessionEnded', { session: { id: 5, status: 'finished' } });
  await waitFor(() =>
    expect(getActiveSession.select()(app.store.getState()).data?.session?.status).toBe('finished'),
  );

  act(() => window.device.background());
  await waitFor(() =>
    expect(app.control.event({ event: 'listenToSessionEnded', email }).reached).toBe(0),
  );
  act(() => window.device.foreground());
  await send('listenToSessionChanged', { session: null });
  unmount();
});

test('a charge point whose state changes while the connection is coming up is read again', async () => {
  const read = app.store.dispatch(fetchLocations({ locations: { 4: '' } }));
  const { unmount } = renderHook(() => useBroadcastUpdates(1), { wrapper: app.Frame });
  await read;
  await waitFor(() => expect(selectOutdatedLocations(app.store.getState())).toEqual(['4']));
  await app.store.dispatch(fetchLocations({ locations: { 4: '' } }));
  expect(selectOutdatedLocations(app.store.getState())).toEqual([]);
  unmount();
});

test('what has happened before a slow connection stands is asked for', async () => {
  app.control.live({ connected: false });
  const { unmount } = renderHook(() => useBroadcastUpdates(1), { wrapper: app.Frame });
  await new Promise((resolve) => setTimeout(resolve, 1100));
  app.control.clearLog();
  app.control.live({ connected: true });
  const asked = () => app.control.log().map(({ operation }) => operation);
  await waitFor(() => expect(asked()).toContain('sessions.getSessionActive'), { timeout: 4000 });
  unmount();
});
