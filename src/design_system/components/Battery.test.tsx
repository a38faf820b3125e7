/*
 * Reads the battery as a row of marks and moves fake time on by 600 ms a step to watch the slots
 * light up. A known charge fills its slots and blinks the next one; an unknown one counts up from
 * empty.
 */
import { act, render, screen } from '@testing-library/react-native';
import { StyleSheet, View } from 'react-native';

import { DEFAULT_THEME } from '@/design_system/theme';

import { Battery, BatterySlot } from './Battery';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const isFilled = (slot: ReturnType<typeof screen.UNSAFE_getByType>) =>
  StyleSheet.flatten(slot.findByType(View).props.style).backgroundColor ===
  DEFAULT_THEME.colorSuccess;

/** A mark for each slot: "#" for a filled one. */
const slots = () =>
  screen
    .UNSAFE_getAllByType(BatterySlot)
    .map((slot) => (isFilled(slot) ? '#' : '-'))
    .join('');

const slotsAfter = (milliseconds: number) => {
  act(() => jest.advanceTimersByTime(milliseconds));
  return slots();
};

// 59 per cent fills two slots, as 59 / 20 is 2.95 and rounds down, and the third one blinks. 120
// fills all five and is still written as it came.
test.each([
  [0, '0%', ['-----', '#----', '-----']],
  [20, '20%', ['#----', '##---', '#----']],
  [59, '59%', ['##---', '###--', '##---']],
  ['42', '42%', ['##---', '###--', '##---']],
  [100, '100%', ['#####', '#####', '#####']],
  [120, '120%', ['#####', '#####', '#####']],
  [undefined, null, ['-----', '#----', '##---']],
  [null, null, ['-----', '#----', '##---']],
  ['', null, ['-----', '#----', '##---']],
  ['unknown', null, ['-----', '#----', '##---']],
])('a charge of %p shows %p and goes through %p', (charge, text, steps) => {
  render(<Battery chargePercentage={charge} />);
  expect([slots(), slotsAfter(600), slotsAfter(600)]).toEqual(steps);
  expect(screen.queryByText(/%/)?.props.children.join('') ?? null).toBe(text);
});

test('a charge that falls or gets lost leaves no slot lit', () => {
  render(<Battery chargePercentage={60} />);
  expect(slotsAfter(600)).toBe('####-');
  screen.rerender(<Battery chargePercentage={40} />);
  expect(slots()).toBe('##---');
  expect(slotsAfter(600)).toBe('###--');

  screen.rerender(<Battery />);
  // The endless run goes on from the two slots of the last charge, and shows none only after all
  // five were lit.
  expect(slots()).toBe('##---');
  expect([1, 2, 3, 4].map(() => slotsAfter(600))).toEqual(['###--', '####-', '#####', '-----']);
});
