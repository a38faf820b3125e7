/*
 * Checks findPasswordFault against a table of password, policy and expected lack, with the texts
 * as users read them in English.
 */
import { findPasswordFault, type PasswordPolicy } from './findPasswordFault';

const strict = {
  passwordLength: 8,
  useCapitalLetters: true,
  useDigits: true,
  useSpecialCharacters: true,
};
const LENGTH = 'at least 8 characters';
const CASES = 'UPPER & lower case letters';
const DIGIT = 'at least 1 digit';
const SPECIAL = 'at least 1 special character (e.g., @, #, !)';

// Space, backtick and tilde don't count as special characters, whereas the double quote and the
// square bracket do; a missing policy still asks for six characters.
test.each<[string, PasswordPolicy, string | undefined]>([
  ['abc', strict, `${LENGTH}, ${CASES}, ${DIGIT} and ${SPECIAL}.`],
  ['abcdefgh', strict, `${CASES}, ${DIGIT} and ${SPECIAL}.`],
  ['Abcdefg 1', strict, SPECIAL],
  ['Abcdefg`1~', strict, SPECIAL],
  ['Abcdef"1', strict, undefined],
  ['abcdeF]1', strict, undefined],
  ['ABCDEF]1', strict, CASES],
  ['abc', undefined, 'at least 6 characters'],
  ['abcdef', {}, undefined],
])('"%s" with %j lacks %s', (password, policy, lack) => {
  // An undefined lack stays undefined, as no fault is expected then.
  const fault = lack && `Password must include ${lack}`;
  expect(findPasswordFault(password, policy)).toBe(fault);
});
