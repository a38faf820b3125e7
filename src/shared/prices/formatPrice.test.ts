/*
 * Checks the whole text that formatPrice gives when variants of one euro currency go in. The
 * expected texts are typed with ordinary blanks, and hold turns them into the no-break ones that a
 * filled pattern has. Amounts that can't be read or placed are compared without hold, since they
 * skip the pattern. The test in Hebrew stays last: it doesn't set the language back, and the exact
 * texts before it have no direction marks.
 */
import type { CurrencySchema } from '@/platform/backend-client';
import { changeLanguage } from '@/translations';

import { formatPrice } from './formatPrice';

/**
 * The two patterns differ in their decimals, two against three, so a result shows which one was
 * used.
 */
const euro: CurrencySchema = {
  id: 1,
  code: 'EUR',
  formatter: '%0.2f €',
  unitPriceFormatter: '%.3f €',
};
/** No line ends between an amount and its currency. */
const hold = (text: string) => text.replaceAll(' ', '\u00a0');

const inPattern = (formatter: string): CurrencySchema => ({ ...euro, formatter });

// 4.35 * 100 is 434.99999999999994 in binary; "%f" rounds it to six decimals and drops the zeros,
// which leaves 435. A point in the currency's own text follows the decimal separator too, hence
// "kr," from "kr.".
test.each([
  [1234567.5, '%0.2f €', ',', '.', '1.234.567,50 €'],
  [-1234.5, '%0.2f', '.', ',', '-1,234.50'],
  [12345, '%d kr', undefined, ' ', '12 345 kr'],
  [12345, '%d kr', ',', ' ', '12 345 kr'],
  // Where a pattern leaves decimals out, they still count.
  [99.99, '%d kr', undefined, undefined, '100 kr'],
  [1.005, '%0.2f', undefined, undefined, '1.01'],
  [-1.005, '%0.2f', undefined, undefined, '-1.01'],
  // What sums leave behind is nothing: neither the 5 of "5.5e-17" nor less than nothing.
  [5.5e-17, '%d kr', undefined, undefined, '0 kr'],
  [-5.5e-17, '%0.2f', undefined, undefined, '0.00'],
  [4.35 * 100, '%f kr', undefined, undefined, '435 kr'],
  [1234.5, '%0.2f €', ',', undefined, '1234,50 €'],
  ['0.30', '%.2f EUR', undefined, undefined, '0.30 EUR'],
  // Digits are grouped in the amount alone, and there before the point alone.
  [123456, 'CHF%0.2f', '.', "'", "CHF123'456.00"],
  [1234.5678, '%0.4f', undefined, ',', '1,234.5678'],
  [1234.5, '%.3f €', undefined, '.', '1234.500 €'],
  [5, 'Tokens2000 %01.2f', '.', ',', 'Tokens2000 5.00'],
  [12345, 'kr. %0.2f', ',', '.', 'kr, 12.345,00'],
  [50, '%1$d%% off', undefined, undefined, '50% off'],
])('%s in "%s" with "%s" and "%s" is "%s"', (value, pattern, decimal, thousands, text) => {
  const currency = inPattern(pattern);
  expect(formatPrice(value, currency, '', 'formatter', false, decimal, thousands)).toBe(hold(text));
});

// Number(' ') is 0, so a blank text would pass for a price of nothing if it weren't caught before
// the conversion.
test.each([[undefined], [null], [''], [' '], ['free'], [NaN]])('%s is no amount', (value) => {
  expect(formatPrice(value, euro)).toBe('-');
  expect(formatPrice(value, undefined)).toBe('-');
});

// A pattern needs exactly one place: "%0.2f of %0.2f" has two, the others have none that is
// recognised.
test.each(['', 'EUR', '%q €', '%', '%0.2f of %0.2f', '%2$d', '%(amount)d'])(
  'an amount that "%s" has no place for shows as its number',
  (pattern) => expect(formatPrice(12.5, inPattern(pattern))).toBe('12.5'),
);

test('without a currency the number stays as it came', () => {
  expect(formatPrice('1234.50', undefined, '', 'formatter', false, ',', '.')).toBe('1234.50');
});

// The suffix joins the pattern before it is filled, so the point of "/min." becomes a comma as
// well. An empty or unknown kind falls back to the currency's formatter.
test('the kind chooses the pattern, and the suffix is a part of it', () => {
  expect(formatPrice(0.4, euro, '/min.', 'unitPriceFormatter', false, ',')).toBe(
    hold('0,400 €/min,'),
  );
  expect(formatPrice(0.4, { ...euro, unitPriceFormatter: '' }, '', 'unitPriceFormatter')).toBe(
    hold('0.40 €'),
  );
  expect(formatPrice(0.4, euro, '', 'a kind of a later backend')).toBe(hold('0.40 €'));
});

// 0.25 * 10 ** 2 is 25. Without a sign, a precision or a decimal shift the amount stays in major
// units, and only there does the suffix show.
test.each([
  [{ minorUnitPrecision: 0, minorUnitDecimal: 2, minorUnitSign: '¢' }, '25 ¢'],
  [{ minorUnitPrecision: 1, minorUnitDecimal: 2, minorUnitSign: '¢' }, '25,0 ¢'],
  [{ minorUnitPrecision: 0, minorUnitDecimal: 2, minorUnitSign: '' }, '0,25 €'],
  [{ minorUnitDecimal: 2, minorUnitSign: '¢' }, '0,25 €'],
  [{ minorUnitPrecision: 0, minorUnitSign: '¢' }, '0,25 €'],
])('0.25 in minor units of %j is %s', (minorUnit, text) => {
  const currency = { ...euro, ...minorUnit };
  expect(formatPrice(0.25, currency, '/kWh', 'formatter', true, ',')).toBe(
    hold(text.replace('€', '€/kWh')),
  );
});

test('an amount stays before its currency in a sentence from right to left', async () => {
  await changeLanguage('he');
  expect(formatPrice(8.4, euro)).toMatch(/^\u2068.*8\.40.*\u00a0€\u2069$/);
});
