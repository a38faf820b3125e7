/*
 * Holds checkbox, switch and radio button to the same behaviour, each found by its accessible role
 * and name. The controls keep no state, so a test re-renders them with the new checked value
 * itself; the one press mock is cleared before each test so that calls don't carry over.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Checkbox } from './Checkbox';
import { RadioButton } from './RadioButton';
import { Toggle } from './Toggle';

const onPress = jest.fn();
beforeEach(() => jest.clearAllMocks());

// The last column lists the arguments of the two presses: checkbox and switch report the state
// they would change to, true and then false, and the radio button passes none.
describe.each([
  ['checkbox', Checkbox, [[true], [false]]],
  ['switch', Toggle, [[true], [false]]],
  ['radio', RadioButton, [[], []]],
] as const)('%s', (role, Control, reports) => {
  test('reports presses and leaves the state to its caller', () => {
    render(<Control label="Agree" onPress={onPress} />);
    fireEvent.press(screen.getByRole(role, { name: 'Agree', checked: false }));
    screen.rerender(<Control label="Agree" checked onPress={onPress} />);
    fireEvent.press(screen.getByRole(role, { name: 'Agree', checked: true }));
    expect(onPress.mock.calls).toEqual(reports);
  });

  test('takes no press and shows no message while it is disabled', () => {
    render(<Control label="Agree" errorMessage="Required" onPress={onPress} />);
    expect(screen.getByText('Required')).toBeOnTheScreen();
    screen.rerender(<Control label="Agree" errorMessage="Required" onPress={onPress} disabled />);
    fireEvent.press(screen.getByRole(role, { name: 'Agree', disabled: true }));
    expect(onPress).not.toHaveBeenCalled();
    expect(screen.queryByText('Required')).toBeNull();
  });
});
