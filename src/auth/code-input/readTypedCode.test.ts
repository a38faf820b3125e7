/*
 * Checks what a six-digit code field holds after typing, stray characters and pasting.
 */
import { readTypedCode } from './readTypedCode';

// In the last row 11 - 5 = 6 digits are new, which counts as pasted.
test.each([
  ['a digit', '1234', '123', '1234'],
  ['a letter', '123a', '123', '123'],
  ['a digit too many', '1234567', '123456', '123456'],
  ['an Arabic digit', '12٣', '12', '123'],
  ['a Persian digit', '12۹', '12', '129'],
  ['a code with a blank', '123 456', '', '123456'],
  ['a pasted code behind what is left of another', '12345987654', '12345', '987654'],
])('%s: "%s" after "%s" is %s', (_, text, before, expected) => {
  expect(readTypedCode(text, before, 6)).toBe(expected);
});
