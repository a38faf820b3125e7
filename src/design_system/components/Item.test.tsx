/*
 * Checks the order of the texts in a row, where a title may break, and when the row is a button.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { Item } from './Item';

const texts = { title: 'Card', description: 'Main', hint: 'Pay via' };

test.each([
  ['the description first', {}, 'Pay via Main Card'],
  ['the title first', { reverseTitle: true }, 'Pay via Card Main'],
  ['a title alone', { hint: '', description: undefined }, 'Card'],
])('%s', (_, properties, expected) => {
  render(<Item {...texts} {...properties} />);
  // The texts come in the order of the tree, so the joined string shows which stands above which.
  const drawn = screen.getAllByText(/./).map((text) => text.props.children);
  expect(drawn.join(' ')).toBe(expected);
});

// In the second row the blank after "Ft" becomes a plain one, while those between digits stay.
// Titles that read as a sentence are left as they are.
test.each([
  ['8.40\u00a0EUR', '8.40 EUR'],
  ['Ft\u00a01\u00a0234\u00a0567,80', 'Ft 1\u00a0234\u00a0567,80'],
  ['Payment failed, 8.40\u00a0EUR due!', 'Payment failed, 8.40\u00a0EUR due!'],
  ['未払い額は8.40\u00a0EURです。', '未払い額は8.40\u00a0EURです。'],
])('only a figure that stands alone may be torn from its unit: %s', (title, expected) => {
  render(<Item title={title} />);
  expect(screen.getByText(/8/).props.children).toBe(expected);
});

test('only a row that does something is a button', () => {
  const onPress = jest.fn();
  render(<Item {...texts} />);
  expect(screen.queryByRole('button')).toBeNull();
  screen.rerender(<Item {...texts} onPress={onPress} />);
  fireEvent.press(screen.getByRole('button'));
  expect(onPress).toHaveBeenCalledTimes(1);
});
