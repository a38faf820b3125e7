/*
 * Drives `Select` and `Autocomplete` the way a user does: pressing the control, pressing entries,
 * typing a search. A small wrapper keeps the open state and the value, which the control expects
 * its caller to hold. The tests then read the outcome from the screen and from two shared mocks,
 * whose calls are cleared before each test.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';

import { Autocomplete } from './Autocomplete';
import { Select, type SelectProps } from './Select';

const items = [
  { label: 'Austria', value: 'at' },
  { label: 'Belgium', value: 'be' },
  { label: 'Cyprus', value: 'cy', disabled: true },
];
const onChangeValue = jest.fn();
const onClose = jest.fn();
beforeEach(() => jest.clearAllMocks());

/**
 * `rest` is spread after the kept state, so a test can put a fixed prop over it, as the long list
 * does with `value="200"`.
 */
const Country = ({
  Control = Select,
  ...rest
}: Partial<SelectProps<string | null>> & { Control?: typeof Select }) => {
  const [open, setOpen] = useState(false);
  const [value, setValue] = useState<string | null>(null);
  return (
    <Control
      label="Country"
      placeholder="Choose"
      {...{ items, open, setOpen, value, setValue, onChangeValue, onClose }}
      {...rest}
    />
  );
};

const control = () => screen.getByRole('combobox', { name: 'Country' });
const options = () => screen.queryAllByRole('option');
const press = (label: string) => fireEvent.press(screen.getByRole('option', { name: label }));

test('a picked entry closes the list and is reported once', () => {
  render(<Country />);
  expect(control()).toHaveTextContent('Choose');
  fireEvent.press(control());
  press('Cyprus');
  // Pressing a disabled entry neither closes the list nor picks anything: all three rows still
  // stand.
  expect(options()).toHaveLength(3);
  press('Belgium');
  expect(options()).toHaveLength(0);
  expect(control()).toHaveTextContent('Belgium');

  fireEvent.press(control());
  press('Belgium');
  // Picking "be" a second time closes the list again but changes nothing, hence one report and two
  // closings.
  expect(onChangeValue.mock.calls).toEqual([['be']]);
  expect(onClose).toHaveBeenCalledTimes(2);
});

test.each([
  ['bel', ['Belgium']],
  ['x', []],
])('a search for "%s" leaves %j', (text, labels) => {
  render(<Country Control={Autocomplete} searchPlaceholder="Search" />);
  fireEvent.press(control());
  fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
  expect(options()).toHaveLength(labels.length);
  expect(!!screen.queryByText('Nothing found')).toBe(!labels.length);

  // The return key takes the first entry found.
  fireEvent(screen.getByPlaceholderText('Search'), 'submitEditing');
  // Without a match `labels[0]` is undefined, and the control must still show its placeholder.
  expect(control()).toHaveTextContent(labels[0] ?? 'Choose');
});

test('long lists draw only what is near', () => {
  const many = Array.from({ length: 300 }, (_, index) => ({
    label: `Country ${index}`,
    value: `${index}`,
  }));
  render(<Country items={many} value="200" />);
  fireEvent.press(control());
  // Fewer than 60 of the 300 rows may be drawn, yet row 200 must be among them, so drawing from
  // the top down would not pass.
  expect(options().length).toBeLessThan(60);
  expect(screen.getByRole('option', { name: 'Country 200', selected: true })).toBeOnTheScreen();
});
