/** @jest-environment node */
import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react-native';

import { ReplacementQuestion } from '@/charging/reservation/ReplacementQuestion';
import { useReservation } from '@/charging/reservation/useReservation';
import { createTestNavigators } from '@/core/navigation/createTestNavigators';
import { startStoreForEach } from '@/core/start/startStore';
import { GestureHandlerRootView } from '@/platform/motion';

import { ActiveReservationAlert } from './ActiveReservationAlert';

/**
 * Both screens are siblings in the drawer above the map, so going back from the charger leads to
 * the map again.
 */
const screensOverMap = { PublicCharging: {}, StartChargingSession: {} };
const screens = { HomeTabs: { PublicChargingStack: { PublicChargingDrawer: screensOverMap } } };

let navigation: ReturnType<typeof createTestNavigators>['navigation'];
const app = startStoreForEach();

/**
 * Signs in, then renders the hook and the alert in one frame, so a test can act through the hook
 * and see the alert follow. It returns once a reservation is there; read result.current anew each
 * time, as each render replaces it.
 */
async function open(account: string) {
  await app.signIn(account);
  const { Frame, ...navigators } = createTestNavigators(app.store, screens);
  navigation = navigators.navigation;
  const { result } = renderHook(useReservation, {
    wrapper: ({ children }) => (
      <Frame>
        <GestureHandlerRootView>
          <ReplacementQuestion>{children}</ReplacementQuestion>
        </GestureHandlerRootView>
        <ActiveReservationAlert />
      </Frame>
    ),
  });
  await waitFor(() => expect(result.current.activeReservation).toBeDefined());
  return result;
}

test('a reservation counts down, leads to its charger and can be cancelled', async () => {
  // Five and a half seconds short of nothing would be too exact: 5 minutes and 0.5 seconds gone of
  // 15 leave 9m 59.5s, so the text starts with 9m from the first look on.
  const reservedAt = new Date(Date.now() - 5 * 60_000 - 500).toISOString();
  const path = 'accounts.busy.reservation';
  // Changed before the sign-in, so that the app reads these times from the start.
  app.control.changeState({ path: `${path}.reservedAt`, value: reservedAt });
  app.control.changeState({ path: `${path}.periodMinutes`, value: 15 });
  const reservation = await open('busy');

  const alert = await screen.findByText(/^Reserved for: 9m \d+s$/);
  const { remainingTime } = reservation.current;
  // A value that differs from the one just kept proves that the clock ticks.
  await waitFor(() => expect(reservation.current.remainingTime).not.toBe(remainingTime));
  // The charger's location is looked up separately. Waiting for it lets the press navigate at
  // once, which the next check relies on.
  await waitFor(() => expect(reservation.current.locationId).toBe(2));
  fireEvent.press(alert);
  expect(navigation.getCurrentRoute()).toMatchObject({
    name: 'StartChargingSession',
    params: { locationId: 2, evseId: '24' },
  });
  act(() => navigation.goBack());
  expect(navigation.getCurrentRoute()?.name).toBe('PublicCharging');

  await app.run(() => reservation.current.reservationCancel());
  expect(screen.queryByText(/Reserved/)).toBeNull();
  expect(reservation.current.remainingTime).toBe('0s');
});

test('a second reservation asks first, and a queued one has no time yet', async () => {
  const reservation = await open('full');
  expect(reservation.current.hasActiveReservation).toBe(false);
  // With no active reservation yet, this one goes through without a question.
  await act(async () => reservation.current.reserveEvse('11'));
  await waitFor(() => expect(reservation.current.hasActiveReservation).toBe(true));

  act(() => reservation.current.reserveEvse('24'));
  // Still the first charger: the new request waits for the driver's answer.
  expect(reservation.current.activeReservation?.evseId).toBe('11');
  expect(screen.getByText('Cancel current reservation?')).toBeTruthy();
  fireEvent.press(screen.getByText('Yes, cancel and reserve this Charge Point'));
  await screen.findByText('Reservation in queue');
  expect(reservation.current).toMatchObject({
    isReservationQueued: true,
    hasRemainingSeconds: false,
  });
});

test('a charger that could not be looked up is looked up again by a press', async () => {
  const operation = 'locations.getLocationWithEVSEIdentifierById';
  // As many failures as the requests awaited below, so that none is left for the lookup after the
  // press.
  const answers = Array.from({ length: 6 }, () => ({ status: 500 }));
  app.control.answers({ operation, answers });
  const reservation = await open('busy');
  await waitFor(() =>
    expect(app.control.log().filter((entry) => entry.operation === operation)).toHaveLength(6),
  );
  fireEvent.press(await screen.findByText(/^Reserved for/));
  // Waited for, unlike in the first test, since the location has to be found before the screen can
  // open.
  await waitFor(() => expect(navigation.getCurrentRoute()?.name).toBe('StartChargingSession'));
  await waitFor(() => expect(reservation.current.locationId).toBe(2));
});
