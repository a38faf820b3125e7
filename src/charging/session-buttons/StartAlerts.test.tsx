import { render, screen } from '@testing-library/react-native';

import { StartAlerts } from './StartAlerts';

// News of a charge point come by themselves, before or after the answer to what the driver has asked.
test.each([
  ['somebody else', false, {}, true],
  ['his start, still without an answer', true, {}, false],
  [
    'his new reservation, still without an answer',
    false,
    { isLoadingCreateReservation: true },
    false,
  ],
  ['his reservation, just cancelled', false, { activeReservation: { id: 7 } }, false],
])('taken by %s', (_, isStarting, reservation, isToldSo) => {
  const evse = { status: 'reserved', reservationId: 7 };
  render(
    <StartAlerts
      {...{ isStarting, evse: evse as never, reservation: reservation as never }}
      session={{} as never}
      isAvailable={false}
      isOccupied={false}
    />,
  );
  expect(!!screen.queryByText('Occupied by another user')).toBe(isToldSo);
});
