/*
 * Checks how a location's connectors are reduced to one of each kind, and how power is written.
 * Small fake chargers go through the real function, and the results are cut down to icon, charger
 * id and whether it is free.
 */
import type { LocationSchema } from '@/platform/backend-client';
import { formatPower } from '@/shared/numbers/formatPower';

import { getConnectorsForLocation } from './connectors';

/**
 * The details are spread last, so they override the free state set above them.
 */
const evse = (id: string, icons: (string | null)[], details?: object) => ({
  id,
  status: 'available',
  isAvailable: true,
  connectors: icons.map((icon) => ({ icon })),
  ...details,
});
const charging = { status: 'charging', isAvailable: false };

/**
 * Each argument is one zone, given as its list of chargers.
 */
const find = (...zones: object[][]) =>
  getConnectorsForLocation(
    { zones: zones.map((evses) => ({ evses })) } as unknown as LocationSchema,
    3,
  ).map(({ connector, evse: { id }, isEvseAvailable }) => [connector.icon, id, isEvseAvailable]);

test('each kind of plug is shown once, free where any is, in the order of the chargers', () => {
  // Charger 1 brings type2 first but is busy, so charger 3 takes over its place at the front.
  // Charger 2 keeps ccs2, as it was free already, and its null icon is skipped.
  expect(
    find(
      [evse('1', ['type2'], charging), evse('2', ['ccs2', null])],
      [evse('3', ['type2', 'ccs2']), evse('4', ['type2'])],
    ),
  ).toEqual([
    ['type2', '3', true],
    ['ccs2', '2', true],
  ]);
  expect(find([evse('1', ['type1', 'type2', 'ccs2', 'chademo'])])).toHaveLength(3);
});

test.each([
  charging,
  { isAvailable: false },
  { isTemporarilyUnavailable: true },
  { isLongTermUnavailable: true },
])('with %j nobody can use it', (details) => {
  // The only type2 is still listed, marked as not free.
  expect(find([evse('1', ['type2'], details)])).toEqual([['type2', '1', false]]);
});

test('a location may have nothing yet', () => {
  expect(getConnectorsForLocation(undefined, 3)).toEqual([]);
  expect(
    getConnectorsForLocation({ zones: [{ evses: [] }] } as unknown as LocationSchema, 3),
  ).toEqual([]);
});

test.each([
  [22_000, 'ac', '22 kW AC'],
  [7400, undefined, '7.4 kW'],
  [3680, null, '3.68 kW'],
  [11_040.9, 'dc', '11.04 kW DC'],
])('%d W %s', (watts, currentType, text) => {
  expect(formatPower(watts, currentType)).toBe(text);
});
