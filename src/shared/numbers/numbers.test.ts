import { changeLanguage } from '@/translations';

import {
  countDecimals,
  holdCardNumber,
  separateString,
  writeAllowance,
  writeNumber,
} from './numbers';

test.each([
  [{ decimals: 2, decimal_separator: ',', thousands_separator: '.' }, '1.234.567,50'],
  [{ decimals: 2, decimal_separator: 'NUMBER_SEPARATOR_POINT' }, '1234567.50'],
  [{ decimals: 2, thousands_separator: 'NUMBER_SEPARATOR_SPACE' }, '1\u00a0234\u00a0567,50'],
  [{ decimals: 0, thousands_separator: 'NUMBER_SEPARATOR_APOSTROPHE' }, "1'234'568"],
  [
    { decimals: 1, decimal_separator: 'A_LATER_KEY', thousands_separator: 'A_LATER_KEY' },
    '1234567,5',
  ],
  [{}, '1234568'],
])('with %j 1234567.5 is %s', (settings, text) => {
  expect(writeNumber(1234567.5, settings)).toBe(text);
});

test.each([
  ['12', '12'],
  ['-123', '-123'],
  ['-1234567', '-1,234,567'],
])('%s in groups is %s', (text, grouped) => {
  expect(separateString(text, ',')).toBe(grouped);
});

test.each([
  ['1.125', 3],
  ['1.', 0],
  ['1', 0],
])('"%s" has %s decimals', (text, count) => {
  expect(countDecimals(text)).toBe(count);
});

test.each([
  ['**** 4242', '****\u00a04242'],
  ['mastercard **** 4444', 'mastercard ****\u00a04444'],
  ['Veldhaven Works', 'Veldhaven Works'],
])('a line may end in %s only where no card number is torn', (name, held) => {
  expect(holdCardNumber(name)).toBe(held);
});

test('the groups of a number keep their order in a sentence from right to left', async () => {
  await changeLanguage('he');
  expect(writeNumber(-12345, { thousands_separator: "'" })).toBe("\u2068-12'345\u2069");
  expect(writeAllowance(-12.5)).toBe('\u2068\u2068-12.5\u2069 קוט"ש\u2069');
});
