/*
 * Renders the tile and checks the filter combinations it refuses, the value its checkbox reports
 * and the button it becomes with a press handler. Controls are found by role, so the tests also
 * hold what screen readers are told.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { ConnectorBox } from './ConnectorBox';

test.each([
  [
    { size: 'S' as const, details: '22 kW AC' },
    'ConnectorBox with size "S" does not support filter checkbox.',
  ],
  [
    { size: 'L' as const, details: '22 kW AC' },
    'ConnectorBox of with filter does not support "details" text.',
  ],
])('a filter box of %p is refused', (properties, message) => {
  // React logs errors thrown during a render, so the console is muted for this one and given back
  // afterwards.
  const logged = jest.spyOn(console, 'error').mockImplementation();
  expect(() => render(<ConnectorBox hasFilter {...properties} />)).toThrow(message);
  logged.mockRestore();
});

test('the filter reports the opposite value, and nothing while the box is inactive', () => {
  const onFilterPress = jest.fn();
  const box = (active: boolean) => (
    <ConnectorBox
      size="L"
      title="Type 2"
      details=""
      hasFilter
      filterChecked
      active={active}
      onFilterPress={onFilterPress}
    />
  );
  render(box(true));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Type 2', checked: true }));
  expect(onFilterPress.mock.calls).toEqual([[false]]);

  // The mock has counted one call so far; a total still at one means that the press on the
  // inactive box reported nothing.
  screen.rerender(box(false));
  fireEvent.press(screen.getByRole('checkbox', { name: 'Type 2' }));
  expect(onFilterPress).toHaveBeenCalledTimes(1);
});

test('a box that can be pressed is a button with its whole text', () => {
  const onPress = jest.fn();
  render(<ConnectorBox title="CCS" details="150 kW DC" onPress={onPress} />);
  const box = screen.getByRole('button');
  expect(box).toHaveTextContent(/CCS.*150 kW DC/);
  fireEvent.press(box);
  expect(onPress).toHaveBeenCalledTimes(1);
});
