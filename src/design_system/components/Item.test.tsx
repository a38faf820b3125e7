import { fireEvent, render, screen } from '@testing-library/react-native';

import { Item } from './Item';

const texts = { title: 'Card', description: 'Main', hint: 'Pay via' };

test.each([
  ['the description first', {}, 'Pay via Main Card'],
  ['the title first', { reverseTitle: true }, 'Pay via Card Main'],
  ['a title alone', { hint: '', description: undefined }, 'Card'],
])('%s', (_, properties, expected) => {
  render(<Item {...texts} {...properties} />);
  const drawn = screen.getAllByText(/./).map((text) => text.props.children);
  expect(drawn.join(' ')).toBe(expected);
});

test('only a row that does something is a button', () => {
  const onPress = jest.fn();
  render(<Item {...texts} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<Item {...texts} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
