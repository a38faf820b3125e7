/*
 * Makes up any number of locations for a crowded map, the same ones on each run. All choices draw
 * on one row of numbers with a fixed start, so their order matters: one more call of `next`
 * changes everything after it. Towns are laid out first, then each location gets a place, a street
 * and its chargers.
 */
import { ac, dc, location, type DemoLocation } from './location';

/** Degrees. */
const country = { south: 50.8, north: 53.4, west: 3.5, east: 7.1 };
const TOWNS = 300;
/** Of the chargers, beside the roads between towns. */
const SHARE_OUTSIDE = 0.2;
/**
 * Far above the ids of the ordinary locations, which end at 65.
 */
const FIRST_ID = 1000;

/** Always the same numbers from 0 to 1. */
function createNumbers() {
  let seed = 7;
  return () => {
    // The product stays below 2 ** 53 and is therefore exact. The seed never reaches 0, and the
    // first result is 337,897 / 2,147,483,647, about 0.00016.
    seed = (seed * 48_271) % 2_147_483_647;
    return seed / 2_147_483_647;
  };
}

/** So many made-up locations, most of them in towns: one in ten stands in Veldhaven. */
export function createCountry(count: number): DemoLocation[] {
  const next = createNumbers();
  const pick = <Value>(values: Value[]) => values[Math.floor(next() * values.length)]!;
  /** Most are near 0. */
  const deviate = () => next() + next() + next() - 1.5;

  const findPlace = () => ({
    latitude: country.south + next() * (country.north - country.south),
    longitude: country.west + next() * (country.east - country.west),
  });
  const towns = [
    { latitude: 52.37, longitude: 4.9, radius: 0.07 },
    ...Array.from({ length: TOWNS }, (_, index) => ({
      ...findPlace(),
      radius: index < 10 ? 0.06 : 0.025,
    })),
  ];
  // Index 0, Veldhaven, comes up while `301 ** next()` is below 2, that is for numbers up to about
  // 0.12. With four fifths of the locations in towns, that makes one in ten.
  const findPlaceInTown = () => {
    // The later a town, the smaller.
    const town = towns[Math.floor((TOWNS + 1) ** next() - 1)]!;
    // This far north a degree of longitude is only about 0.6 as long as one of latitude; the
    // factor 1.6 keeps towns round.
    return {
      latitude: town.latitude + deviate() * town.radius,
      longitude: town.longitude + deviate() * town.radius * 1.6,
    };
  };

  return Array.from({ length: count }, (_, index) => {
    const { latitude, longitude } = next() < SHARE_OUTSIDE ? findPlace() : findPlaceInTown();
    const street = `${pick(['Mill', 'Church', 'Garden', 'Bridge', 'School'])} ${pick(['Street', 'Lane', 'Square'])}`;
    // One to four chargers, well within the nine that the numbering in `location` allows.
    const chargers = Array.from({ length: 1 + Math.floor(next() * 4) }, () => {
      const changes = next() < 0.3 ? { status: 'charging' } : {};
      return next() < 0.3 ? dc(pick([50, 150]), changes) : ac(pick([11, 22]), changes);
    });
    const place: [number, number] = [Number(latitude.toFixed(5)), Number(longitude.toFixed(5))];
    return location(FIRST_ID + index, street, `${street} ${index + 1}`, place, chargers);
  });
}
