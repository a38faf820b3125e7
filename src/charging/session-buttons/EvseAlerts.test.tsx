import { render, screen } from '@testing-library/react-native';

import { EvseAlerts } from './EvseAlerts';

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
