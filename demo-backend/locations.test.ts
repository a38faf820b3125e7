/** @jest-environment node */
import { startClient } from '@/platform/backend-client/startClient';

import { findLocations } from './operations/findLocations';
import { locations } from './seeds/locations';
import { ac, dc, location, plug } from './seeds/locations/location';
import { tariffs } from './seeds/tariffs';
import { evsesOf } from './world/evses';

/**
 * Gathers the EVSEs of the seeded locations into one list, so the checks below span locations.
 */
const evses = Object.values(locations).flatMap(evsesOf);

test('every charge point has an id of its own, and every tariff a charge point', () => {
  // A Set drops duplicates, so an id used twice would make it smaller than the list.
  expect(new Set(evses.map(({ id }) => id)).size).toBe(evses.length);
  // Equality works both ways: a tariff that no charge point names fails here, and so does a charge
  // point that names an unknown tariff. A missing tariffId counts as 0, hence the extra 0 in the
  // expected set.
  expect(new Set(evses.map(({ tariffId }) => Number(tariffId ?? 0)))).toEqual(
    new Set([0, ...tariffs.map(({ id }) => Number(id))]),
  );
});

const slow = location(1, 'Slow', '', [52, 5], [ac(11)]);
/**
 * The charger in use is the fast one and the free one has 22 kW, so this location passes
 * isFreeOnly and minPower 50 one by one, but not together.
 */
const busy = location(2, 'Busy', '', [52, 5], [dc(150, { status: 'charging' }), ac(22)]);
const fast = location(3, 'Fast', '', [52, 5], [dc(150, { connectors: [plug('chademo')] })]);
/**
 * Latitude 40 is south of the box that starts at 51, so no row expects id 4.
 */
const far = location(4, 'Far', '', [40, 5], [ac(11)]);

test.each([
  [{}, [1, 2, 3]],
  [{ currentType: 'ac' }, [1, 2]],
  [{ plugTypes: ['ccs2', 'chademo'] }, [2, 3]],
  [{ minPower: 22 }, [2, 3]],
  [{ isCableOnly: true }, [2, 3]],
  [{ isFreeOnly: true }, [1, 2, 3]],
  // One charge point has to fit them all.
  [{ isFreeOnly: true, minPower: 50 }, [3]],
])('the map with %p', (filters, ids) => {
  const found = findLocations([slow, busy, fast, far], [51, 53, 4, 6], filters);
  expect(found.map(({ id }) => id)).toEqual(ids);
});

test('of many chargers the map gets as many as the operator sends at once, whatever it asks for', async () => {
  const { sdk, control, close } = await startClient();
  const countPins = async (limit?: number) =>
    (await sdk.locations().getPins(50, 54, 3, 8, limit, true)).pins?.length;
  // Shows that the seeds alone stay below 100 pins, so the 500 further down come from the added
  // chargers.
  expect(await countPins(10_000)).toBeLessThan(100);
  control.chargers({ count: 1000 });
  // 10,000 is cut to the operator's 500, no limit at all gives the same 500, and 20 holds because
  // it is the smaller.
  expect([await countPins(10_000), await countPins(), await countPins(20)]).toEqual([500, 500, 20]);
  await close();
});

test('prices by the hour and by the day begin today', async () => {
  const { sdk, control, close } = await startClient();
  // At this moment it is already 8 March in UTC. The days expected below start on the 7th, the
  // date at the given offset.
  control.clock({ now: '2026-03-07T23:30:00-05:00' });

  const { periods } = await sdk.tariffs().getTariffTouByEvseIdPricePeriods('56');
  // Two days of hours: index 12 is noon today, index 47 is 23:00 tomorrow.
  expect(periods).toHaveLength(48);
  expect(periods[12]).toEqual({ atDay: '2026-03-07', atTime: '12:00:00', pricePerKwh: 0 });
  expect(periods[47]).toMatchObject({ atDay: '2026-03-08', atTime: '23:00:00' });

  const energyOn = async (date: string) => {
    const day = await sdk.tariffs().getTariffByTariffGroupPricePeriods(10, date);
    return day.map(({ energyPerKwh }) => energyPerKwh);
  };
  expect(await energyOn('2026-03-07')).toEqual([0.22, 0.33, 0.36]);
  // The 13th is the seventh day counted from today and still has prices; the 14th has none.
  expect(await energyOn('2026-03-13')).toEqual([0.22, 0.42, 0.36]);
  expect(await energyOn('2026-03-14')).toEqual([]);
  await close();
});
