/*
 * Checks the order in which Table draws its texts and that it rejects a row which does not fit the
 * headers.
 */
import { render, screen } from '@testing-library/react-native';

import { Table } from './Table';

const headers = ['State', 'From', 'To'];

test('shows each column under its header', () => {
  // The texts come out column by column, each header followed by its value, not row by row.
  render(<Table headers={headers} rows={[['Charging', '10:00', '11:30']]} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual([
    'State',
    'Charging',
    'From',
    '10:00',
    'To',
    '11:30',
  ]);
});

test('refuses a row of another length', () => {
  // React logs the error thrown in the render; the mock keeps the output quiet. The row has two
  // cells for three headers.
  jest.spyOn(console, 'error').mockReturnValue();
  expect(() => render(<Table headers={headers} rows={[['Charging', '10:00']]} />)).toThrow(
    'Mismatching Table headers and rows for row: ["Charging","10:00"]',
  );
});
