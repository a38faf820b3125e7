/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { setIsAlreadyAuthenticated } from '@/core/authentication/authenticationSlice';
import { createTestNavigators } from '@/core/navigation/createTestNavigators';
import { startStoreForEach } from '@/core/start/startStore';

import { useEmbeddedWebApp } from '.';

const app = startStoreForEach();
let navigation: ReturnType<typeof createTestNavigators>['navigation'];
let webApps: { current: ReturnType<typeof useEmbeddedWebApp> };

/**
 * The screens that open over the map sit beside it in the same drawer, nested as deep as
 * navigation expects them.
 */
const screensOverMap = { PublicCharging: {}, EmbeddedWebApp: {}, EmbeddedWebAppError: {} };
const screens = {
  HomeTabs: { PublicChargingStack: { PublicChargingDrawer: screensOverMap } },
  Favorites: {},
};

/**
 * Signs in and sets the user's group before the hook is rendered, so the profile it reads already
 * has that group. In these tests group 7 is offered the pages and group 4 is not.
 */
async function open(group?: number) {
  await app.signIn('full');
  app.control.changeState({ path: 'accounts.full.profile.userGroupIds', value: [group] });
  const navigators = createTestNavigators(app.store, screens);
  navigation = navigators.navigation;
  webApps = renderHook(useEmbeddedWebApp, { wrapper: navigators.Frame }).result;
}

const shownScreen = () => navigation.getCurrentRoute();
/**
 * Both the list of pages and the profile have to arrive first. A trigger before that finds no app
 * and returns without a request.
 */
const isOffered = (trigger: 'login' | 'on_evse_selected') =>
  waitFor(() => expect(webApps.current.shouldTrigger(trigger)).toBe(true));

test("the operator's page greets members after a login, wherever they are by then", async () => {
  await open(7);
  await isOffered('login');
  // Leaves the map before the trigger, to show that the page opens from another tab too.
  act(() => navigation.navigate('Favorites'));
  await act(() => webApps.current.trigger('login'));
  expect(shownScreen()).toMatchObject({
    name: 'EmbeddedWebApp',
    params: { source: expect.stringContaining('Welcome to Veldhaven'), isHtml: true },
  });

  // A login that the app only took over from an earlier run isn't greeted, although the user is
  // signed in.
  act(() => void app.store.dispatch(setIsAlreadyAuthenticated(true)));
  expect(webApps.current.shouldTrigger('login')).toBe(false);
});

test('a page about a charger knows which; one that can not be read leads to an error', async () => {
  const charger = { evseId: '11', locationId: 1 };
  await open(7);
  await isOffered('on_evse_selected');
  await act(() => webApps.current.trigger('on_evse_selected', charger));
  expect(shownScreen()?.params).toMatchObject({ source: expect.stringContaining('Parking') });
  // The backend gets the app version, the trigger and the params unchanged, in this order.
  expect(app.control.log().at(-1)!.args).toEqual(['1.0.0', 'on_evse_selected', charger]);

  // One failing answer, without repeat, so just the next read fails and the one after it succeeds.
  const operation = 'embeddedWebApps.getEmbeddedUrlTrigger';
  app.control.answers({ operation, answers: [{ status: 500 }] });
  // The login trigger has no params, hence no charger to fall back to, so the error screen
  // appears. The store still names the charger's page, because it is written only after a
  // successful read.
  await act(() => webApps.current.trigger('login'));
  expect(shownScreen()?.name).toBe('EmbeddedWebAppError');
  expect(app.store.getState().embeddedWebApp).toMatchObject({
    app: { trigger: 'on_evse_selected' },
    params: charger,
  });

  // This read succeeds and replaces the app. It brings no params, so those of the charger stay.
  await act(() => webApps.current.trigger('login'));
  expect(app.store.getState().embeddedWebApp).toMatchObject({
    app: { trigger: 'login' },
    params: charger,
  });
});

// Waits until both the profile and the list of pages have been answered. Otherwise the missing
// page would prove nothing, as no trigger finds an app before they are there.
test('it opens for nobody outside its group', async () => {
  await open(4);
  await waitFor(() => {
    const { queries } = app.store.getState().api;
    const answered = Object.values(queries).filter((entry) => entry?.status === 'fulfilled');
    expect(answered.map((entry) => entry!.endpointName)).toEqual(
      expect.arrayContaining(['getProfile', 'getEmbeddedApps']),
    );
  });
  await act(() => webApps.current.trigger('login'));
  expect(shownScreen()?.name).toBe('PublicCharging');
});
