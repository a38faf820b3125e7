import {
  addToDate,
  countDaysUntil,
  differenceInSeconds,
  getDateByString,
  getNextByString,
  getTimeAsString,
  isTheSameDay,
  parseDate,
  parseIso,
  parseTime,
  parseTimeGranularity,
  roundToNearest10Minutes,
} from './dates';

// The tests run in New York, where clocks skip 2 o'clock on 10 March 2024.
afterEach(() => jest.useRealTimers());

test.each([
  // Without an offset it is the driver's own day.
  ['2024-01-31', '2024-01-31 00:00'],
  ['2024-01-31T09:05:00', '2024-01-31 09:05'],
  ['2024-01-31T03:05:00Z', '2024-01-30 22:05'],
  ['2024-01-31T03:05:00.123456+01:00', '2024-01-30 21:05'],
  [new Date(2024, 0, 31, 9, 5), '2024-01-31 09:05'],
  ['soon', ''],
  ['', ''],
  [null, ''],
  [undefined, ''],
  [new Date(NaN), ''],
])('the date %s is "%s"', (date, text) => {
  expect(parseDate(date, 'yyyy-MM-dd HH:mm')).toBe(text);
});

test.each([
  ['22:30:00', 0, '22:30'],
  ['22:30', 60, '23:30'],
  ['23:30:00', 60, '00:30'],
  ['02:30:00', 0, '02:30'],
  ['01:45', 30, '02:15'],
  ['24:00:00', 0, '00:00'],
  ['24:30', 0, ''],
  ['25:00', 0, ''],
  ['later', 15, ''],
  [null, 0, ''],
])('%s and %s minutes is "%s" on the night of the clock change', (time, minutes, text) => {
  jest.useFakeTimers({ now: new Date('2024-03-10T06:50:00Z') });
  expect(parseTimeGranularity(time, minutes, 'HH:mm')).toBe(text);
  if (!minutes) expect(parseTime(time, 'HH:mm')).toBe(text);
});

test.each([
  // A day keeps the time of day, though this one has 23 hours.
  ['day', '2024-03-10T12:00:00-04:00'],
  ['hour', '2024-03-09T13:00:00-05:00'],
  ['minute', '2024-03-09T12:01:00-05:00'],
  ['seconds', '2024-03-09T12:00:01-05:00'],
] as const)('a date moves by one %s', (unit, moved) => {
  expect(addToDate(new Date('2024-03-09T12:00:00-05:00'), 1, unit)).toEqual(new Date(moved));
});

test.each([
  ['10:04:59', '10:00:00'],
  ['10:05:00', '10:10:00'],
])('%s is rounded to %s', (time, rounded) => {
  const date = new Date(`2024-01-31T${time}`);
  expect(getTimeAsString(roundToNearest10Minutes(date))).toBe(rounded);
});

test('differences count whole units', () => {
  const date = new Date('2024-01-31T12:00:00');
  const later = new Date(date.getTime() + 90_700);
  expect(differenceInSeconds(later, date)).toBe(90);
  expect(differenceInSeconds(date, later)).toBe(-90);
});

test('a time of day is read as one of today', () => {
  jest.useFakeTimers({ now: new Date('2024-01-31T22:10:20.500') });
  expect(getDateByString('07:30')).toEqual(new Date('2024-01-31T07:30:00'));
});

test.each([
  ['2024-03-09T20:00:00', '2024-03-09T02:00:00'],
  ['2024-03-10T20:00:00', '2024-03-11T02:00:00'],
])('at %s two o’clock is one that the clock knows', (now, expected) => {
  jest.useFakeTimers({ now: new Date(now) });
  expect(getNextByString('02:00')).toEqual(new Date(expected));
});

test.each([
  // Like the date that stands beside it, it begins at the driver's midnight.
  ['2024-02-07', 6],
  ['2024-02-07T21:59:59', 6],
  ['2024-01-25T23:00:00', -5],
])('until %s it is %i whole days', (date, days) => {
  jest.useFakeTimers({ now: new Date('2024-01-31T22:00:00') });
  expect(countDaysUntil(date)).toBe(days);
});

test('a day is the local one', () => {
  const evening = new Date('2024-02-01T03:00:00Z');
  expect(isTheSameDay(evening, new Date('2024-01-31T12:00:00Z'))).toBe(true);
});

test('a text that is no date is refused by name', () => {
  expect(() => parseIso('soon')).toThrow('Not valid ISO 8601 date: soon');
});
