/*
 * Follows a phone number through the form: readPhone turns the stored text into "country:number",
 * writePhone turns that back into a number with its code, and formatPhone shapes it during typing.
 * All three use the library that has to be loaded first.
 */
import {
  formatPhone,
  isPhoneNumber,
  loadPhoneNumbers,
  readPhone,
  writePhone,
} from './phoneNumbers';

beforeAll(loadPhoneNumbers);

// A code in the number beats the home country, so "+31…" read in DE is held under NL. Text that
// yields no country, such as "+3", stays whole behind the home country.
test.each([
  ['+31612345678', 'DE', 'NL:612345678'],
  ['0612345678', 'NL', 'NL:0612345678'],
  ['+3', 'NL', 'NL:+3'],
  // Belongs to no country.
  ['+80012345678', 'NL', 'NL:+80012345678'],
  ['', 'NL', 'NL:'],
  [' +49 151 12345678', 'NL', 'DE:15112345678'],
  ['\u202a+49 151 12345678\u202c', 'NL', 'DE:15112345678'],
  ['(+49) 151 12345678', 'NL', 'DE:15112345678'],
  ['0049 151 12345678', 'NL', 'DE:15112345678'],
])('"%s" in %s is held as "%s"', (stored, home, held) => {
  expect(readPhone(stored, home)).toBe(held);
});

// An empty number is fine, since a phone may be optional. "NL:0612345" gets its code but is too
// short, and without a country no code can be added, so the text comes back unchanged and fails.
test.each([
  ['NL:06 12345678', '+31612345678', true],
  // The zero belongs to the number here, and the first digit doesn't.
  ['IT:06 6981 2345', '+390669812345', true],
  ['RU:8 (912) 345-67-89', '+79123456789', true],
  ['NL:+80012345678', '+80012345678', true],
  ['NL:', '', true],
  ['NL:0612345', '+31612345', false],
  [':0612345678', '0612345678', false],
])('"%s" is stored as "%s", which can be a number: %s', (held, stored, isFine) => {
  expect(writePhone(held)).toBe(stored);
  expect(isPhoneNumber(stored)).toBe(isFine);
});

// Only the first row adds to the end. In the others a bracket or a digit was deleted, so the text
// no longer starts with the previous one and is left as typed.
test.each([
  ['2125551234', '212555123', '(212) 555-1234'],
  ['(212', '(212)', '(212'],
  ['(212) 55-1234', '(212) 555-1234', '(212) 55-1234'],
])('typing "%s" after "%s" shows "%s"', (typed, previous, shown) => {
  expect(formatPhone(typed, previous, 'US')).toBe(shown);
});
