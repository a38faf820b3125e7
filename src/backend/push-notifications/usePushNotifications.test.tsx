/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { createTestNavigators } from '@/core/navigation/createTestNavigators';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { startStoreForEach } from '@/core/start/startStore';
import '@/platform/push';

import { PushNotificationsStorage } from './PushNotificationsStorage';
import { usePushNotifications } from './usePushNotifications';

const { getSettings } = SettingsEndpoints.endpoints;

const app = startStoreForEach();

/**
 * HomeTabs comes first and is where a user starts; TopUpBalance lies inside a stack, so a
 * notification has to open it through its parent.
 */
const screens = { HomeTabs: {}, MyBalanceStack: { MyBalance: {}, TopUpBalance: {} } };

/** What a user sees from his login to his logout. */
async function open(account: string) {
  await app.signIn(account);
  await app.store.dispatch(getSettings.initiate());
  const { Frame, navigation } = createTestNavigators(app.store, screens);
  const { result, unmount } = renderHook(usePushNotifications, { wrapper: Frame });
  return { push: result.current, navigation, unmount };
}

const registered = () => Object.values(app.control.state({ path: 'devices' }) as object);
/**
 * Compares the whole list, so exactly one device may be registered: a new login or token must
 * replace the earlier entry. It waits because registering goes on after the call that caused it.
 */
const isRegistered = (device: object) =>
  waitFor(() => expect(registered()).toEqual([expect.objectContaining(device)]));
const callsOf = (name: string) => window.device.calls().filter((call) => call.name === name);

const setNotifications = (value: object | null) =>
  app.control.changeState({ path: 'settings.global.notifications', value });

test('nothing starts before the operator has a push service', async () => {
  setNotifications(null);
  const { push } = await open('full');
  await act(async () => push.subscribe());
  expect(callsOf('push.start')).toEqual([]);

  setNotifications({ id: 3 });
  // The settings are already cached, and without forceRefetch the new integration wouldn't be
  // noticed. The earlier subscribe then takes effect without being called again.
  await act(() => app.store.dispatch(getSettings.initiate(undefined, { forceRefetch: true })));
  await isRegistered({ account: 'full', integrationId: 3 });
});

test('the device belongs to whoever is signed in, and so does what a notification opens', async () => {
  const first = await open('full');
  await act(async () => first.push.subscribe());
  await isRegistered({ account: 'full', pushNotificationToken: 'browser', integrationId: 1 });
  first.unmount();

  const second = await open('history');
  await act(async () => second.push.subscribe());
  await isRegistered({ account: 'history', pushNotificationToken: 'browser' });
  // A new token from the push service must reach the backend by itself, with no further subscribe.
  act(() => window.device.renamePushDevice('renamed'));
  await isRegistered({ account: 'history', pushNotificationToken: 'renamed' });
  // Two logins, one start: PushService keeps its connection for the whole run.
  expect(callsOf('push.start')).toHaveLength(1);

  const { openNotification } = window.device;
  act(() => openNotification({}));
  // The listeners are kept in a Map, which has no entry of this name. A plain object would hand
  // out its inherited constructor.
  act(() => openNotification({ action: { name: 'constructor' } }));
  expect(second.navigation.getCurrentRoute()?.name).toBe('HomeTabs');
  const params = { paymentTransactionId: 12 };
  act(() => openNotification({ action: { name: 'TopUp3DS', params } }));
  expect(second.navigation.getCurrentRoute()).toMatchObject({
    name: 'TopUpBalance',
    params: { scaTransactionId: 12 },
  });
});

// The kept numbers are those of PermissionStatus: 2 authorized, 1 denied, 0 not determined. The
// two simultaneous requests share one question. The third asks again only while nothing is
// determined, which makes 1 + 1 = 2 in the last row.
test.each([
  ['granted', 2, 1],
  ['denied', 1, 1],
  ['undetermined', 0, 2],
] as const)('%s: kept as %d, asked %d times', async (answer, status, times) => {
  const { push } = await open('full');
  window.device.permission('notifications', answer);
  // Calls made before this point are counted first, so that only the new ones are compared.
  const earlier = callsOf('push.requestPermission').length;
  await act(() => Promise.all([push.requestPermission(), push.requestPermission()]));
  await act(push.requestPermission);
  expect(PushNotificationsStorage.getPermissionStatus()).toBe(status);
  expect(callsOf('push.requestPermission')).toHaveLength(earlier + times);
});
