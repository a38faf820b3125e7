import { renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { api } from '@/core/api';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useSettings } from '@/core/settings/useSettings';
import { createStore } from '@/core/start/store';
import type { CurrencySchema, LocalizationSettingsSchema } from '@/platform/backend-client';
import { useDateTimeFormat } from '@/shared/dates/useDateTimeFormat';
import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';
import { useCurrency } from '@/shared/prices/useCurrency';
import { usePriceFieldsFormatter } from '@/shared/prices/usePriceFieldsFormatter';
import { changeLanguage } from '@/translations';

const store = createStore();
const { upsertQueryData } = SettingsEndpoints.util;

const euro: CurrencySchema = {
  id: 3,
  code: 'EUR',
  formatter: '%.2f €',
  unitPriceFormatter: '%.3f €',
};

const answer = async (localization: LocalizationSettingsSchema, queryDateFormat?: string) => {
  await store.dispatch(upsertQueryData('getLocalization', undefined, localization));
  await store.dispatch(upsertQueryData('getSettings', undefined, { queryDateFormat } as never));
  await store.dispatch(upsertQueryData('getCurrency', undefined, { 3: euro }));
  await store.dispatch(
    upsertQueryData('getPriceFieldsFormatter', undefined, { priceForEnergy: 'unitPriceFormatter' }),
  );
};

afterEach(() => store.dispatch(api.util.resetApiState()));

const renderInStore = <Result,>(useResult: () => Result) =>
  renderHook(useResult, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  });
const read = <Result,>(useResult: () => Result) => renderInStore(useResult).result.current;

const inGerman: LocalizationSettingsSchema = {
  decimals: 2,
  decimal_separator: 'NUMBER_SEPARATOR_COMMA',
  thousands_separator: 'NUMBER_SEPARATOR_POINT',
  date_format: 'DATE_FORMAT_D_M_Y_DOT',
  default_time_format: 'TIME_FORMAT_24_HOURS',
};
const withPoint = { decimals: 2, decimal_separator: '.' };

test.each([
  [inGerman, 1234567, '1.234,57 kWh'],
  [withPoint, 999, '1.00 kWh'],
  [withPoint, 5, '0.01 kWh'],
  [withPoint, 4.9, '0.00 kWh'],
  [{}, 12345, '12 kWh'],
  // Not every record of a backend has it.
  [withPoint, undefined, '0.00 kWh'],
])('with %j %s Wh are %s', async (settings, wattHours, text) => {
  await answer(settings);
  expect(read(useNumberFormatters).formatEnergy(wattHours as number)).toBe(text);
});

test('power has the decimals that the caller or the operator wants', async () => {
  await answer(withPoint);
  const { formatPower } = read(useNumberFormatters);
  expect(formatPower(7360.9)).toBe('7.36 kW');
  expect(formatPower(7360.9, 1)).toBe('7.4 kW');
});

test('a price has the pattern of its field', async () => {
  await answer(inGerman);
  const { formatFieldPrice } = read(usePriceFieldsFormatter);
  const currency = read(() => useCurrency('3'));
  expect(formatFieldPrice(1234.5, currency)).toBe('1.234,50\u00a0€');
  expect(formatFieldPrice(0.4, currency, 'priceForEnergy')).toBe('0,400\u00a0€');
  expect(formatFieldPrice(0.4, currency, 'priceForSession')).toBe('0,40\u00a0€');
});

test('dates and times have the formats of the settings', async () => {
  await answer(inGerman, 'DATE_FORMAT_M_D_Y_SLASH');
  const formats = read(useDateTimeFormat);
  expect(formats.formatDate('2024-01-31')).toBe('31.01.2024');
  expect(formats.formatDateTime('2024-01-31T21:05:00')).toBe('21:05 31.01.2024');
  expect(formats.formatTime('22:30:00', 60)).toBe('23:30');
  expect(formats.formatServerDateTime('2024-01-31')).toBe('01/31/2024');
});

test('a time keeps its order in a sentence from right to left, and none stays none', async () => {
  await answer({});
  await changeLanguage('he');
  const { formatTime } = read(useDateTimeFormat);
  expect([formatTime('06:00'), formatTime(null)]).toEqual(['\u20686:00 AM\u2069', '']);
  await changeLanguage('en');
});

test('unknown formats are those of before the settings came', async () => {
  await answer({ date_format: 'A_LATER_KEY', default_time_format: 'A_LATER_KEY' });
  const { formatDateTime, formatServerDateTime } = read(useDateTimeFormat);
  expect(formatDateTime('2024-01-31T21:05:00')).toBe('9:05 PM 2024-01-31');
  expect(formatServerDateTime('2024-01-31')).toBe('2024-01-31');
});

test('what the settings decide stays the same until they change', async () => {
  await answer(inGerman);
  const { result, rerender } = renderInStore(() => ({
    settings: useSettings(),
    ...useNumberFormatters(),
    ...usePriceFieldsFormatter(),
    ...useDateTimeFormat(),
  }));
  const earlier = Object.values(result.current);
  rerender({});
  Object.values(result.current).forEach((value, index) => expect(value).toBe(earlier[index]));
});
