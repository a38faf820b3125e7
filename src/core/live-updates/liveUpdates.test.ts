/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { ProfileEndpoints } from '@/backend/profile/ProfileEndpoints';
import { SessionEndpoints } from '@/backend/session/SessionEndpoints';

import { api } from '../api';
import { mobileSDK } from '../backend-client';
import { startBackend } from '../backend-client/startBackend';
import { AuthStorage } from '../storage';
import { store } from '../store/store';
import { useBroadcastUpdates } from './useBroadcastUpdates';

const { getProfile } = ProfileEndpoints.endpoints;
const { getActiveSession } = SessionEndpoints.endpoints;
const email = 'full@demo.test';

let backend: Awaited<ReturnType<typeof startBackend>>;
const send = (event: string, payload: object) =>
  waitFor(() => expect(backend.control.event({ event, email, payload }).reached).toBe(1));

beforeAll(async () => {
  backend = await startBackend();
  mobileSDK.setToken(await mobileSDK.acquireToken(email, 'Passw0rd!'));
  await store.dispatch(getProfile.initiate());
});
afterAll(async () => {
  store.dispatch(api.util.resetApiState());
  await backend.close();
});

test('what happens to the user shows at once, while somebody looks at the app', async () => {
  const { unmount } = renderHook(() => useBroadcastUpdates(1));

  await send('listenToSessionChanged', { session: { id: 5, status: 'active' } });
  await waitFor(() =>
    expect(getActiveSession.select()(store.getState()).data?.session?.status).toBe('active'),
  );

  AuthStorage.setIsAdHoc(true);
  await send('listenToSessionEnded', { session: { id: 5, status: 'finished' } });
  await waitFor(() => expect(AuthStorage.getAuthToken()).toBeNull());
  expect(AuthStorage.getIsAdHoc()).toBe(false);

  act(() => window.device.background());
  await waitFor(() =>
    expect(backend.control.event({ event: 'listenToSessionEnded', email }).reached).toBe(0),
  );
  act(() => window.device.foreground());
  await send('listenToSessionChanged', { session: null });
  unmount();
});
