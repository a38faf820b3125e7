/*
 * Checks that one tariff, holding prices of several types, is cut down to the common fields and
 * those the given enum names. `toStrictEqual` fails on any field left over, such as `powerLevels`,
 * which neither row names.
 */
import {
  DurationEnergyEnum,
  FlatRateTariffEnum,
  type TariffSchema,
} from '@/platform/backend-client';

import { extractTariffProperties } from './extractTariffProperties';

const tariff: TariffSchema = {
  id: '2',
  currencyCode: 'EUR',
  priceType: 'duration+energy',
  priceForEnergy: '0.30',
  connectionFee: 0,
  priceForSession: 4,
  powerLevels: [],
};

test.each([
  [DurationEnergyEnum, { priceForEnergy: '0.30', connectionFee: 0 }],
  [FlatRateTariffEnum, { priceForSession: 4 }],
])('a tariff keeps only what its price type names', (fields: Record<string, any>, prices) => {
  expect(extractTariffProperties(tariff, fields)).toStrictEqual({
    id: '2',
    currencyCode: 'EUR',
    priceType: 'duration+energy',
    ...prices,
  });
});
