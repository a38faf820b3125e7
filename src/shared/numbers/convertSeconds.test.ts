import * as locales from 'date-fns/locale';

import { changeLanguage } from '@/translations';
import catalogueTags from '@/translations/catalogueTags.json';

import { calculateDuration, convertSeconds } from './convertSeconds';

/** No line ends within a duration. */
const hold = (text: string) => text.replaceAll(' ', '\u00a0');

test.each([
  [93780, '26h 3m'],
  [7500, '2h 5m'],
  [7205, '2h 0m'],
  [3600, '1h 0m'],
  [300, '5m'],
  [305.9, '5m 5s'],
  [45, '45s'],
  [0.5, '0s'],
  [0, '0s'],
  [-5, '0s'],
  [NaN, '0s'],
])('%s seconds are %s', (seconds, text) => {
  expect(convertSeconds(seconds)).toBe(hold(text));
});

test('a duration is split into the units that it needs', () => {
  expect(calculateDuration(93780)).toEqual({ hours: 26, minutes: 3 });
  expect(calculateDuration(0)).toEqual({ seconds: 0 });
});

/** Their words for hour and second begin alike. */
const languagesWithSigns = ['bs', 'de', 'hr', 'lv', 'sr'];

test.each(languagesWithSigns)('an hour in %s is no second', (tag) => {
  expect(convertSeconds(7500, { locale: tag })).toBe(hold('2h 5m'));
  expect(convertSeconds(65, { locale: tag })).toBe(hold('1m 5s'));
});

test('five minutes in Georgian are no five seconds', () => {
  expect(convertSeconds(300, { locale: 'ka' })).toBe('5წთ');
  expect(convertSeconds(5, { locale: 'ka' })).toBe('5წმ');
});

const languages = catalogueTags.filter(
  (tag) => !tag.includes('-x-') && ![...languagesWithSigns, 'ka'].includes(tag),
);

test.each(languages)(
  'a duration in %s has its numbers and the first letters of its words',
  (tag) => {
    const known = Object.values(locales);
    const locale =
      known.find(({ code }) => code === tag) ??
      known.find(({ code }) => code === tag.split('-')[0]);
    const getLetter = (unit: 'xHours' | 'xMinutes' | 'xSeconds') =>
      locale?.formatDistance(unit, 5).replace(/\d/, '').split(' ').at(-1)?.charAt(0) ?? '.';
    const [hour, minute, second] = [
      getLetter('xHours'),
      getLetter('xMinutes'),
      getLetter('xSeconds'),
    ];

    expect(convertSeconds(7500, { locale: tag })).toMatch(RegExp(`^2${hour}\\s5${minute}$`));
    expect(convertSeconds(65, { locale: tag })).toMatch(RegExp(`^1${minute}\\s5${second}$`));
  },
);

test('a language of a later backend has English letters', () => {
  expect(convertSeconds(65, { locale: 'xx', isUpperCase: true })).toBe(hold('1M 5S'));
});

test('from right to left the parts stand close, and keep their order in any sentence', async () => {
  await changeLanguage('he');
  expect(convertSeconds(7500, { locale: 'he' })).toBe('\u20682ש5ד\u2069');
});
