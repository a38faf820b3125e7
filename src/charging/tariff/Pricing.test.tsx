/*
 * Renders Pricing with a real store and compares the texts on screen with the expected rows for
 * each price type. The formatter settings are put in the store's cache before the first case, and
 * all cases share them. readPricing does the rendering and flattens the tree into a title and a
 * list of texts, so a case fails on a wrong, extra, absent or misplaced row alike.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import type { ReactTestRendererJSON } from 'react-test-renderer';

import { api } from '@/core/api';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { createStore } from '@/core/start/store';
import type { TariffSchema } from '@/platform/backend-client';

import { Pricing } from './Pricing';

const store = createStore();

/**
 * No two of these amounts are equal, so an expected text tells which field was read. The energy
 * price is a text to cover amounts that don't arrive as numbers. The keys also serve as the field
 * names that get a formatter of their own below.
 */
const prices = {
  connectionFee: 1,
  minPrice: 2,
  priceForSession: 3,
  priceForEnergy: '0.30',
  priceForEnergyWhenOptimized: 0.25,
  priceForEnergyAtDay: 0.4,
  priceForEnergyAtNight: 0.2,
  standardTariffFeePerKwh: 0.45,
  priceForDuration: 0.05,
  priceForDurationAtDay: 0.06,
  priceForDurationAtNight: 0.07,
  standardTariffDurationFee: 2.5,
  standardTariffIdleFee: 1.5,
  priceForIdle: 0.5,
};

/** Whatever the price type, the backend may send all fields. */
const fields: Partial<TariffSchema> = {
  ...prices,
  pricingPeriodInMinutes: 15,
  standardTariffDurationLastUnit: 4,
  durationFeeGracePeriod: 10,
  durationFeeFrom: '08:00:00',
  durationFeeTo: '20:00',
  idleFeeGracePeriodMinutes: 20,
  regularUseMinutes: 30,
  powerLevels: [
    {
      max_power_kw: 11,
      average_power_kw: 9,
      price_per_minute: 0.1,
      excess_use_price_per_minute: 0.2,
    },
    { max_power_kw: 22, average_power_kw: 20, price_per_minute: 0.3 },
    { max_power_kw: 50, average_power_kw: 40, price_per_minute: 0.4 },
  ],
  optimisedTariffStart: '22:00:00',
  optimisedTariffEnd: '06:00',
};

// Has to finish before the first render, because the formatters take their settings from this
// cache.
beforeAll(async () => {
  const { upsertQueryData } = SettingsEndpoints.util;
  // A price that names its field shows three decimals, all others show two.
  const kinds = Object.fromEntries(
    Object.keys(prices).map((field) => [field, 'unitPriceFormatter']),
  );
  await store.dispatch(upsertQueryData('getPriceFieldsFormatter', undefined, kinds));
  // The 24-hour setting fixes how times are written: "22:00:00" is expected as "22:00" in the
  // headings.
  const settings = { default_time_format: 'TIME_FORMAT_24_HOURS' };
  await store.dispatch(upsertQueryData('getLocalization', undefined, settings));
});
// The cases share one store, so its cache is cleared only after the last of them.
afterAll(() => store.dispatch(api.util.resetApiState()));

type Node = ReactTestRendererJSON | string;

/**
 * Joins nested texts into one, so a bold part stays within its sentence, as in "OPTIMISED Fee per
 * kWh". An element without children gives an empty text.
 */
const textOf = (node: Node): string =>
  typeof node === 'string' ? node : (node.children ?? []).map(textOf).join('');
/**
 * Stops at the outermost Text on each branch and walks through everything else. A header and its
 * detail are therefore two entries, while bold parts inside them are not split off.
 */
const textsIn = (node: Node): string[] =>
  typeof node === 'string' || node.type === 'Text'
    ? [textOf(node)]
    : (node.children ?? []).flatMap(textsIn);

/**
 * The allowance is on unless a case turns it off, which is why energy prices are expected with a
 * star in the table below.
 */
function readPricing(tariff: Partial<TariffSchema> | null, canUseChargingAllowance = true) {
  const currency = { id: 1, code: 'EUR', formatter: '%.2f', unitPriceFormatter: '%.3f' };
  render(
    <Provider store={store}>
      <Pricing {...{ tariff, currency, canUseChargingAllowance }} onPress={() => {}} />
    </Provider>,
  );
  // Empty texts are dropped first, so the title is the first text that says something and the rest
  // keep their order on screen.
  const [title, ...texts] = textsIn(screen.toJSON() as ReactTestRendererJSON).filter(Boolean);
  return { title, texts };
}

/**
 * These pairs have three decimals because their rows name the price field. The optimised types
 * spell the same fees out with two, as their views call priceRow without a field name.
 */
const connectionFee = ['Connection fee:', '1.000'];
const minimum = ['Minimum price:', '2.000'];
const idleGrace = ['Idle fee grace period:', '20 minutes'];
const durationGrace = ['Duration fee grace period:', '10 minutes'];

// Each type is rendered with all fields filled in, so a row from a field that the type doesn't use
// would show up as an extra text. An unknown type keeps its title and gets no rows.
test.each([
  ['flat rate', ['Fee per session:', '3.000']],
  [
    'duration+energy',
    [
      ...connectionFee,
      ...['Idle fee per min:', '0.500'],
      ...idleGrace,
      ...durationGrace,
      ...['Duration fee per 15 min:', '0.050'],
      ...['Fee per kWh:', '0.300*'],
      ...minimum,
    ],
  ],
  [
    'duration+energy time of day',
    [
      ...connectionFee,
      ...idleGrace,
      ...durationGrace,
      ...minimum,
      'DAY',
      ...['Duration fee per 15 min:', '0.060'],
      ...['Fee per kWh:', '0.400'],
      'NIGHT',
      ...['Duration fee per 15 min:', '0.070'],
      ...['Fee per kWh:', '0.200'],
    ],
  ],
  [
    'power levels',
    [
      ...['up to 11.00 kW', '0.10 / min'],
      ...['up to 22.00 kW', '0.30 / min'],
      ...['above 22.00 kW', '0.40 / min'],
      ...minimum,
    ],
  ],
  [
    'peak power levels',
    [
      ...connectionFee,
      ...idleGrace,
      'Up to 11.00 kW peak',
      ...['Regular price', '0.10 / min', 'Price after 30 min', '0.20 / min'],
      'Up to 22.00 kW peak',
      ...['Regular price', '0.30 / min', 'Price after 30 min', '0.00 / min'],
      'Above 22.00 kW peak',
      ...['Regular price', '0.40 / min', 'Price after 30 min', '0.00 / min'],
      ...minimum,
    ],
  ],
  ['energy tou', [...connectionFee, ...idleGrace, 'Fee per kWh:', '0.300*', ...minimum]],
  [
    'standard',
    [
      ...connectionFee,
      ...minimum,
      ...['Fee per kWh:', '0.45*'],
      ...['Idle fee per 15 min:', '1.50'],
      ...['Duration fee per 15 min:', '(only for the first 60 min)', '2.50'],
    ],
  ],
  [
    'optimised',
    [
      ...['Connection fee:', '1.00'],
      ...['Minimum price:', '2.00'],
      ...['DAY (06:00 - 22:00)', 'Fee per kWh', '0.40*'],
      ...['NIGHT (22:00 - 06:00)', 'Fee per kWh', '0.20*'],
    ],
  ],
  [
    'optimised dynamic pricing',
    [
      ...['Connection fee:', '1.00'],
      ...['Minimum price:', '2.00'],
      ...['OPTIMISED Fee per kWh', '0.25*'],
      ...['BOOST fee per kWh:', '0.30'],
      ...['Duration fee per 15 min:', '(From 08:00 To 20:00 only)', '0.05'],
      ...durationGrace,
    ],
  ],
  ['standard_tod', [...idleGrace, ...minimum]],
  ['ulmora tarnel', []],
  ['a price type of a later backend', []],
])('%s', (priceType, texts) => {
  expect(readPricing({ ...fields, priceType })).toEqual({ title: 'Pricing:', texts });
});

test('what is free says so, and what costs nothing has no row', () => {
  expect(readPricing(null)).toEqual({ title: 'Pricing: FREE', texts: [] });
  expect(readPricing({ ...fields, priceType: 'free' }).title).toBe('Pricing: FREE');
  // The "0" is a text, so this also covers the conversion before the comparison with zero. No
  // period is given either, and the fee then reads as per 1 minute.
  const tariff = { priceType: 'duration+energy', priceForEnergy: '0', priceForDuration: 0.05 };
  expect(readPricing(tariff, false).texts).toEqual(['Duration fee per 1 min:', '0.050']);
});

test('a standard tariff without a period', () => {
  const tariff = { ...fields, priceType: 'standard', pricingPeriodInMinutes: null };
  // The first four texts are the connection fee and the minimum price with their amounts. Without
  // a period, the names lose their minutes and the "first 60 min" detail goes too, although the
  // number of units is still set.
  expect(readPricing(tariff, false).texts.slice(4)).toEqual([
    ...['Fee per kWh:', '0.45'],
    ...['Idle fee:', '1.50'],
    ...['Duration fee:', '2.50'],
  ]);
});

// The only level is also the last one, but with none before it there is nothing to go on from, so
// it must read "up to" and not "above".
test('one power level ends at its own power', () => {
  const powerLevels = [fields.powerLevels![0]!];
  expect(readPricing({ priceType: 'power levels', powerLevels }).texts).toEqual([
    'up to 11.00 kW',
    '0.10 / min',
  ]);
});
