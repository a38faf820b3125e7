import {
  formatPhone,
  isPhoneNumber,
  loadPhoneNumbers,
  readPhone,
  writePhone,
} from './phoneNumbers';

beforeAll(loadPhoneNumbers);

test.each([
  ['+31612345678', 'DE', 'NL', '612345678'],
  ['0612345678', 'NL', 'NL', '0612345678'],
  ['+3', 'NL', 'NL', '+3'],
  // Belongs to no country.
  ['+80012345678', 'NL', 'NL', '+80012345678'],
  ['', 'NL', 'NL', ''],
  [' +49 151 12345678', 'NL', 'DE', '15112345678'],
  ['\u202a+49 151 12345678\u202c', 'NL', 'DE', '15112345678'],
  ['(+49) 151 12345678', 'NL', 'DE', '15112345678'],
  ['0049 151 12345678', 'NL', 'DE', '15112345678'],
])('"%s" in %s shows as %s "%s"', (stored, home, phoneCountry, phone) => {
  expect(readPhone(stored, home)).toEqual({ phoneCountry, phone });
});

test.each([
  ['06 12345678', 'NL', '', '+31612345678'],
  ['0612345678', 'NL', '0612345678', '+31612345678'],
  // The zero belongs to the number here, and the first digit doesn't.
  ['06 6981 2345', 'IT', '', '+390669812345'],
  ['8 (912) 345-67-89', 'RU', '', '+79123456789'],
  // An older version has stored its blanks.
  ['612345678', 'NL', '+316 12345678', '+316 12345678'],
  ['612345679', 'NL', '+316 12345678', '+31612345679'],
  ['', 'NL', '+31612345678', ''],
])('"%s" of %s over "%s" is stored as "%s"', (phone, country, stored, written) => {
  expect(writePhone(phone, country, stored)).toBe(written);
});

test.each([
  ['', 'NL', true],
  ['0612345678', 'NL', true],
  ['0612345', 'NL', false],
  ['0612345678', '', false],
  ['+80012345678', 'NL', true],
])('"%s" in "%s" can be a number: %s', (phone, country, isFine) => {
  expect(isPhoneNumber(phone, country)).toBe(isFine);
});

test.each([
  ['2125551234', '212555123', '(212) 555-1234'],
  ['(212', '(212)', '(212'],
  ['(212) 55-1234', '(212) 555-1234', '(212) 55-1234'],
])('typing "%s" after "%s" shows "%s"', (typed, previous, shown) => {
  expect(formatPhone(typed, previous, 'US')).toBe(shown);
});
