import type { CurrenciesResultSchema, TariffSchema } from '@/platform/backend-client';

import { getEvsePrice } from './getEvsePrice';

const currencies = { '3': { id: 3, code: 'EUR' } } as unknown as CurrenciesResultSchema;
const price = (field: string, value: number) => ({ field, value, currency: currencies['3'] });
const energy = (priceForEnergy: unknown, priceForDuration?: number | null) => ({
  priceType: 'duration+energy',
  priceForEnergy,
  priceForDuration,
});

test.each([
  [{ priceType: 'free' }, 'free'],
  [{ priceType: 'charging not allowed' }, 'none'],
  [{ priceType: 'flat rate', priceForSession: 4 }, price('priceForSession', 4)],
  [{ priceType: 'flat rate', priceForSession: null }, price('priceForSession', 0)],
  [{ priceType: 'flat rate', priceForSession: 4, currencyCode: 'XTS' }, 'none'],
  [energy('0.30', 0.05), 'complex'],
  [energy('0.30', 0), price('priceForEnergy', 0.3)],
  [energy('0.30'), price('priceForEnergy', 0.3)],
  [energy(null, 0.05), price('priceForDuration', 0.05)],
  [energy(0, 0), price('priceForDuration', 0)],
  [{ ...energy(0.3), currencyCode: 'XTS' }, 'none'],
  [{ priceType: 'standard_tod' }, 'complex'],
  [{ priceType: 'a price type of a later backend' }, 'complex'],
])('%j', (tariff, expected) => {
  const whole = { id: 1, currencyCode: 'EUR', ...tariff } as TariffSchema;
  expect(getEvsePrice(whole, currencies)).toEqual(expected);
});
