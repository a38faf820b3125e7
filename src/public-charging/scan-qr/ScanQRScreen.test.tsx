/** @jest-environment node */
import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { outdateMap, selectOutdatedLocations } from '@/backend/map';
import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { ScreenName } from '@/core/ScreenName';
import { startStoreForEach } from '@/core/start/startStore';
import { GestureHandlerRootView } from '@/platform/motion';
import { scanner } from '@/platform/scanner';

import { ScanQRScreen } from './ScanQRScreen';

const LOOK_UP = 'locations.getLocationWithEVSEIdentifierById';

const app = startStoreForEach();

const Stack = createNativeStackNavigator<AppParamList>();
/**
 * An empty target: the tests look only at the route and its parameters.
 */
const ReadTag = () => null;

/**
 * Starts on the scanner, the first screen of the stack. The returned ref lets a test act as a link
 * and read where the lookup led. The gesture root is there for the pinch on the camera's picture.
 */
function renderScanner() {
  const navigation = createNavigationContainerRef<AppParamList>();
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={navigation}>
        <Stack.Navigator>
          <Stack.Screen name={ScreenName.ScanQR} component={ScanQRScreen} />
          <Stack.Screen name={ScreenName.ReadRfIdTag} component={ReadTag} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
    { wrapper: GestureHandlerRootView },
  );
  return navigation;
}

test('who refuses the camera is asked once, and can type', async () => {
  // The refusal turns `isAllowed` from undefined to false. `isGranted` is false before and after,
  // so the effect in `useCamera` doesn't run again and asks no second time.
  const ask = jest.spyOn(scanner, 'requestPermission').mockResolvedValue(false);
  renderScanner();
  expect(await screen.findByPlaceholderText('ID')).toBeVisible();
  expect(ask).toHaveBeenCalledTimes(1);
  ask.mockRestore();
});

test('each link with a code is looked up, the same one again too', async () => {
  const navigation = renderScanner();
  const openLink = (qrCode: string) =>
    act(() =>
      navigation.navigate(ScreenName.ScanQR, {
        qrCode,
        onSuccessNavToScreen: ScreenName.ReadRfIdTag,
      }),
    );

  // An equal parameter wouldn't run the screen's effect again. The second round passes because the
  // screen clears the parameter after each link.
  for (const code of ['nowhere', 'nowhere']) {
    app.takeAsked();
    openLink(code);
    await waitFor(() =>
      expect(app.control.log()).toContainEqual(
        expect.objectContaining({ operation: LOOK_UP, args: [code] }),
      ),
    );
    expect(await screen.findByText(new RegExp(`^The ${code} does not match`))).toBeVisible();
  }

  // Nobody has looked for the code.
  const failures = Array.from({ length: 6 }, () => ({ status: 429 }));
  // Status 429 means too many requests. `useFindCharger` doesn't blame the code for it, so the
  // alert shows the general message with the ID instead of calling the ID unknown.
  app.control.answers({ operation: LOOK_UP, answers: failures });
  openLink('5001');
  expect(await screen.findByText('Something went wrong. Please try again')).toBeVisible();
  expect(screen.getByText('ID: 5001')).toBeVisible();

  openLink('5001');
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('ReadRfIdTag'));
  // Both values come from the location that was found, not from the code 5001 itself.
  expect(navigation.getCurrentRoute()?.params).toEqual({ locationId: 1, evseId: '11' });
});

test('what was looked up before the phone slept is read anew by whoever shows it', async () => {
  const navigation = renderScanner();
  const [qrCode, onSuccessNavToScreen] = ['5001', ScreenName.ReadRfIdTag] as const;
  // The answer is held back until the release below, which leaves time to outdate the map while
  // the lookup is under way.
  app.control.answers({ operation: LOOK_UP, answers: [{ carriedOut: true, hold: 'sleep' }] });
  act(() => navigation.navigate(ScreenName.ScanQR, { qrCode, onSuccessNavToScreen }));
  await waitFor(() =>
    expect(app.control.log()).toContainEqual(expect.objectContaining({ operation: LOOK_UP })),
  );
  // This falls between the two readings of `selectMisses` in `useFindCharger`. Where they differ,
  // the location is stored with an empty `asked` list, so location 1 still counts as outdated at
  // the end and the next screen reads it anew.
  act(() => void app.store.dispatch(outdateMap()));
  app.control.release({ hold: 'sleep' });
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('ReadRfIdTag'));
  expect(selectOutdatedLocations(app.store.getState())).toEqual(['1']);
});
