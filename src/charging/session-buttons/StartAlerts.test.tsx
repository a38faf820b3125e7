import { render, screen } from '@testing-library/react-native';

import type { Situation } from './situation';
import { EvseAlerts, StartAlerts } from './StartAlerts';

// News of a charge point come by themselves, before or after the answer to what the driver has asked.
test.each<[string, Situation, object, boolean]>([
  ['somebody else', 'closed', {}, true],
  ['his start, still without an answer', 'starting', {}, false],
  [
    'his new reservation, still without an answer',
    'closed',
    { isLoadingCreateReservation: true },
    false,
  ],
  ['his reservation, just cancelled', 'closed', { activeReservation: { id: 7 } }, false],
  ['a reservation that may be his', 'reading', {}, false],
])('taken by %s', (_, situation, reservation, isToldSo) => {
  const evse = { status: 'reserved', reservationId: 7 };
  render(
    <StartAlerts
      {...{ situation, evse: evse as never, reservation: reservation as never }}
      isAvailable={false}
    />,
  );
  expect(!!screen.queryByText('Occupied by another user')).toBe(isToldSo);
});

test.each([
  ['finished', 'finishing'],
  ['failed', 'finishing'],
  ['finished', 'charging'],
])('a car whose charge has %s can only be unplugged from a charger that is %s', (status, told) => {
  render(
    <StartAlerts
      evse={{ identifier: '5001', status: told } as never}
      status={status}
      situation="closed"
      isAvailable={false}
      ownCar={{ id: 7, status, startedAt: '2026-01-01T10:00:00Z' }}
    />,
  );
  expect(screen.getByText('You can now unplug the cable.')).toBeTruthy();
  expect(
    screen.queryByText(/^Occupied by another user|^The vehicle was not plugged in/),
  ).toBeNull();
});

const taken = {
  isEvseAvailable: false,
  isEvseOccupiedByCurrentUser: false,
  isEvseReservedByCurrentUser: false,
  isEvseTemporarilyUnavailable: false,
  isEvseLongTermUnavailable: false,
};

test.each([
  ['occupied', {}, /^Occupied by another user/],
  ['faulted', {}, /^Unavailable/],
  ['out of order', {}, /^Unavailable/],
  ['unavailable', {}, /^Unavailable/],
  [undefined, {}, /^Unavailable/],
  ['out of order', { isEvseReservedByCurrentUser: true }, /^Unavailable/],
  ['reserved', { isEvseReservedByCurrentUser: true }, undefined],
  ['charging', { isEvseOccupiedByCurrentUser: true }, undefined],
  ['available', { isEvseAvailable: true }, undefined],
  ['available', { isEvseTemporarilyUnavailable: true }, undefined],
  ['available', { isEvseLongTermUnavailable: true }, /^Charger is offline/],
])('%s with %j', (evseStatus, changes, message) => {
  render(<EvseAlerts {...taken} {...changes} evseStatus={evseStatus} />);
  if (message) expect(screen.getByText(message)).toBeTruthy();
  else expect(screen.toJSON()).toBeNull();
});
