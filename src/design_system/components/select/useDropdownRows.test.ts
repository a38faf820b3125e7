/*
 * Checks that a search ignores case and accents, takes blanks for no search, and reads "(" and "+"
 * literally, not as a pattern.
 */
import { searchItems } from './useDropdownRows';

const labels = ['Österreich (+43)', 'España (+34)', 'Türkiye (+90)'];
const items = labels.map((label) => ({ label }));

test.each([
  ['', labels],
  ['  ', labels],
  ['osterreich', ['Österreich (+43)']],
  ['ESPAÑA', ['España (+34)']],
  ['+3', ['España (+34)']],
  ['(', labels],
  ['x', []],
])('"%s" finds %j', (text, found) => {
  expect(searchItems(items, text).map(({ label }) => label)).toEqual(found);
});
