/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { startStoreForEach } from '@/core/start/startStore';
import { createStore } from '@/core/start/store';
import { Storage, StorageKeyEnum } from '@/core/storage';

import { ClustersService } from './ClustersService';
import { fetchCustomPinImagesFromClusters, fetchLocations, fetchPins } from './mapActions';
import type { MapFilters } from './MapFilters';
import { outdateMap, setMapFilters } from './mapSlice';
import { refreshPin } from './readPins';

const { MAP_FILTERS } = StorageKeyEnum;

const app = startStoreForEach();

/**
 * A function, because the state has to be read anew after every dispatch.
 */
const slice = () => app.store.getState().publicCharging;
const shownPins = () => slice().pins.map(({ properties }) => properties.id);
/**
 * ClustersService is asked without being handed any pins, so this shows whether reading them has
 * reached it as well as the slice.
 */
const drawnPins = () =>
  ClustersService.getClusteredLocations(
    { latitude: 52.37, longitude: 4.9, latitudeDelta: 1, longitudeDelta: 1 },
    false,
  );

/** A box around one place. */
const around = (latitude: number, longitude: number) => ({
  northEast: { latitude: latitude + 0.0005, longitude: longitude + 0.0005 },
  southWest: { latitude: latitude - 0.0005, longitude: longitude - 0.0005 },
});
/**
 * Location 1 has the one pin in this box, and location 4 the one in the market's.
 */
const harbour = around(52.3766, 4.908);
const market = around(52.3661, 4.8964);

/**
 * One pin is far below the limit of 500, so an answer about either box isn't full and no quarters
 * are asked for.
 */
const readPins = (mapBoundaries = harbour, mapFilters = {}) =>
  app.store.dispatch(
    fetchPins({ mapBoundaries, mapFilters, isPinsAvailabilityEnabled: true, limit: 500 }),
  );

const readLocation = (id: number) =>
  app.store.dispatch(fetchLocations({ locations: { [id]: '' } })).unwrap();

test('the pins of a box come with its filters, whichever corners name it', async () => {
  const { northEast, southWest } = market;
  // The corners are swapped. The backend still gets the smaller latitude as south and the smaller
  // longitude as west, while the slice keeps the corners as they were given.
  const corners = { northEast: southWest, southWest: northEast };
  const filters = { current_type: 'dc', plug_type: ['ccs2'], min_power: 40 } as const;
  const pins = await readPins(corners, { ...filters, cable_only: true }).unwrap();

  // The edges come first, then the limit, a fixed true, the availability flag and the five
  // filters. free_only wasn't set, which the log shows as null.
  expect(app.control.log()[0]).toMatchObject({
    operation: 'locations.getPins',
    args: [
      southWest.latitude,
      northEast.latitude,
      southWest.longitude,
      northEast.longitude,
      500,
      true,
      true,
      'dc',
      ['ccs2'],
      40,
      null,
      true,
    ],
  });
  // The text in geo starts with the latitude, but the coordinates of the feature start with the
  // longitude.
  expect(pins).toEqual([
    {
      type: 'Feature',
      properties: { id: 4, geo: '52.3661,4.8964', av: '2,1,0', currentTypes: 3, pin_image_id: '2' },
      geometry: { type: 'Point', coordinates: [4.8964, 52.3661] },
    },
  ]);
  // pinIndexes leads from the id of a pin to its place in pins, here from 4 to 0.
  expect(slice()).toMatchObject({ pins, pinIndexes: { 4: 0 }, mapBoundaries: corners });
  expect(drawnPins()).toHaveLength(1);
});

test('the backend hears of every filter', async () => {
  // Required makes the type check fail here when MapFilters gets another field, until that is
  // listed too.
  const filters: Required<MapFilters> = {
    current_type: 'dc',
    plug_type: ['ccs2'],
    min_power: 40,
    free_only: true,
    cable_only: true,
  };
  await readPins(market, filters);
  expect(app.control.log()[0]!.args).toEqual(expect.arrayContaining(Object.values(filters)));
  // Seven arguments come before the filters: four edges, the limit, the fixed true and the
  // availability flag. With five filters that makes 12.
  expect(app.control.log()[0]!.args).toHaveLength(7 + Object.keys(filters).length);
});

test('a full answer leaves out pins: parts of its box tell of them, and known ones stay', async () => {
  // The box is 0.14 degrees high, less than REGION, so the empty-looking parts of full quarters
  // are asked for as well.
  const [south, west, height, width] = [52.29, 4.76, 0.14, 0.24];
  const mapBoundaries = {
    northEast: { latitude: south + height, longitude: west + width },
    southWest: { latitude: south, longitude: west },
  };
  const readCity = async (limit: number, mapFilters = {}) => {
    // Forgets the calls made so far, so that the count below covers this read alone.
    app.takeAsked();
    await app.store.dispatch(fetchPins({ mapBoundaries, mapFilters, limit })).unwrap();
    return { asked: app.takeAsked().length, pins: shownPins() };
  };
  /** Of the sixteen parts of the city, those that don't look empty. */
  const partsWithPins = () =>
    new Set(
      slice().pins.map(({ geometry: { coordinates } }) => {
        const [longitude = 0, latitude = 0] = coordinates;
        // Each row is 0.035 degrees high. Latitude 52.3785 lies 0.0885 above the south edge, and 4
        // * 0.0885 / 0.14 is about 2.5, which makes it row 2.
        const row = Math.floor((4 * (latitude - south)) / height);
        return `${row} ${Math.floor((4 * (longitude - west)) / width)}`;
      }),
    );
  const all = await readCity(500);
  const allParts = partsWithPins();
  // The limit isn't reached, so the first answer is complete and gives the measure for the reads
  // below.
  expect(all.asked).toBe(1);
  // Five calls are the whole box and its four quarters. No smaller part had to be asked for.
  expect(await readCity(30)).toEqual({ asked: 5, pins: expect.arrayContaining(all.pins) });

  // In a part of which a full answer tells others.
  const KNOWN = 44;
  // The map now holds this one pin, so it is all that the next read can know beforehand.
  await readPins(around(52.3785, 4.8475));
  expect(shownPins()).toEqual([KNOWN]);
  const { asked, pins } = await readCity(3);
  // Asking for all sixteen parts after the first call would take 17. Parts in which a full answer
  // already shows a pin are left out.
  expect(asked).toBeLessThan(17);
  // With three pins to an answer some are still missing, but no part that has pins may look empty.
  expect(pins.length).toBeLessThan(all.pins.length);
  expect(partsWithPins()).toEqual(allParts);
  // It stays because the answer about its part was full, and a full answer doesn't prove that a
  // pin is gone.
  expect(pins).toContain(KNOWN);
  // It has no such plug.
  expect((await readCity(3, { current_type: 'dc' })).pins).not.toContain(KNOWN);
});

test('an answer that others have overtaken changes nothing', async () => {
  app.control.answers({ operation: 'locations.getPins', answers: [{ hold: 'older' }] });
  const older = readPins(harbour);
  // The harbour's question has to be out before the market's is asked, or the held answer could go
  // to the wrong one.
  await waitFor(() => expect(app.control.log()).toHaveLength(1));
  await readPins(market);
  app.control.release({ hold: 'older' });

  // Whoever asked still gets the pins of the harbour. The store alone passes them over.
  expect((await older.unwrap())?.map(({ properties }) => properties.id)).toEqual([1]);
  expect(shownPins()).toEqual([4]);
  expect(slice().mapBoundaries).toEqual(market);
});

test.each([
  ['without pins', { body: {} }, undefined],
  ['that is a failure', { status: 500, body: { message: 'Later' } }, { response: { status: 500 } }],
])('an answer %s leaves the map as it is', async (_, answer, failure) => {
  await readPins(harbour);
  const before = slice();
  app.control.answers({ operation: 'locations.getPins', answers: [answer] });
  const result = readPins(market).unwrap();

  // The failure arrives with its response, because mapAction rejects with the error itself.
  if (failure) await expect(result).rejects.toMatchObject(failure);
  else expect(await result).toBeUndefined();
  // The boundaries have to stay too, since they belong to the pins that are still shown.
  expect(slice()).toEqual(before);
});

const readBoth = () =>
  Promise.all([
    readPins(market).unwrap(),
    app.store.dispatch(fetchLocations({ locations: { 4: '' } })).unwrap(),
  ]);
const READS = ['locations.getPins', 'locations.createLocations'];
/**
 * The same charge point seen twice: in the counts of the pin and in the details of the location.
 */
const isFirstShownFree = () => {
  const [first] = slice().locationsDetails.locations![4]!.zones[0]!.evses;
  return [slice().pins[0]!.properties.av, first!.isAvailable];
};

test.each([
  ['fails while the phone is still waking up', { status: 503 }],
  ['was on its way while the phone slept', { carriedOut: true, hold: 'sleep' }],
])('where an answer %s, the map asks once more', async (_, answer) => {
  // Fills the map first, so that there are pins and details which can become outdated.
  await readBoth();
  const isAsleep = 'hold' in answer;
  // A failed call is repeated only while something is outdated, so this has to come before the
  // question. In the other case it must come after it, because askForMap looks for a change
  // between question and answer.
  if (!isAsleep) app.store.dispatch(outdateMap());
  READS.forEach((operation) => app.control.answers({ operation, answers: [answer] }));
  app.takeAsked();
  const reading = readBoth();
  // Both questions are out before the backend's state changes, so that the change falls between
  // the first answers and the second ones.
  await waitFor(() => expect(app.control.log()).toHaveLength(2));
  app.control.changeState({ path: 'locations.4.zones.0.evses.0.isAvailable', value: false });
  if (isAsleep) {
    const morning = Date.now() + 8 * 3_600_000;
    // Eight hours are far more than the 5000 milliseconds after which askForMap takes an answer
    // for old.
    jest.spyOn(Date, 'now').mockReturnValue(morning);
    app.store.dispatch(outdateMap());
    app.control.release({ hold: 'sleep' });
  }
  await reading;
  // The clock may go back only now, because askForMap reads it when the answers arrive.
  jest.restoreAllMocks();
  // One charge point fewer is free, so 2,1,0 has become 1,2,0.
  expect(isFirstShownFree()).toEqual(['1,2,0', false]);
  expect(slice()).toMatchObject({ missesOfPins: 0, outdatedLocations: [] });
});

test('a location that the operator has taken down is asked for no more once that is known', async () => {
  const ask = () => app.store.dispatch(fetchLocations({ locations: { 1: '', 4: '' } }));
  await ask();
  const { 1: _, ...others } = app.control.state({ path: 'locations' }) as Record<string, object>;
  // The backend no longer has location 1, so the next answer tells of 4 alone.
  app.control.changeState({ path: 'locations', value: others });
  app.store.dispatch(outdateMap());
  await ask();
  // fetchLocations reports all ids that it asked for, not just those in the answer. Otherwise 1
  // would stay outdated and be asked for again and again.
  expect(slice().outdatedLocations).toEqual([]);
});

test('an answer from before another waking leaves a location to be read', async () => {
  const ask = () => app.store.dispatch(fetchLocations({ locations: { 4: '' } }));
  await ask();
  app.control.answers({ operation: 'locations.createLocations', answers: [{ hold: 'first' }] });
  app.takeAsked();
  const first = ask();
  await waitFor(() => expect(app.control.log()).toHaveLength(1));
  // The count of misses differs now from the one noted at the question, so the answer is shown but
  // its ids aren't reported as read. Too little time has passed for askForMap to ask again by
  // itself.
  app.store.dispatch(outdateMap());
  app.control.release({ hold: 'first' });
  await first;
  expect(slice().outdatedLocations).toEqual(['4']);
  // Nothing is missed during this read, so it clears the location.
  await ask();
  expect(slice().outdatedLocations).toEqual([]);
});

test('a location comes with its tariffs, and its pin takes the place of the old one', async () => {
  await readPins(market);
  app.control.changeState({ path: 'locations.4.zones.0.evses.0.isAvailable', value: false });
  await readLocation(4);
  // No event has told of this location, so fetchLocations leaves its pin alone and it has to be
  // read separately.
  await app.store.dispatch(refreshPin(4));
  expect(slice().pins[0]?.properties.av).toBe('1,2,0');
  expect(drawnPins()[0]?.properties).toMatchObject({ id: 4, av: '1,2,0' });
  expect(slice().locationsDetails).toMatchObject({
    locations: { 4: { name: 'Flower Market' } },
    tariffs: { 2: { priceForEnergy: '0.30' } },
  });
});

test.each([
  [
    'details',
    'locations.createLocations',
    { locations: [{ id: 4, name: 'Closed' }], tariffs: [{ id: 2, priceForEnergy: '0.10' }] },
    () => readLocation(4),
  ],
  [
    'pin',
    'locations.getPinById',
    { pins: [{ id: 4, geo: '52.3661,4.8964', av: '0,0,0' }] },
    () => app.store.dispatch(refreshPin(4)),
  ],
])(
  "a location's %s: an older answer never replaces a newer one",
  async (_, operation, body, read) => {
    await readPins(market);
    // The first call gets this body, but late. The second one gets the backend's own answer at
    // once.
    app.control.answers({ operation, answers: [{ body, hold: 'older' }] });
    const older = read();
    // Without this wait the second read could take the held answer.
    await waitFor(() => expect(app.takeAsked()).toContain(operation));
    await read();
    const newest = slice();

    app.control.release({ hold: 'older' });
    await older;
    // Reads are numbered when they start. If the older is 5 and the newer 6, the location and its
    // tariff are marked with 6, and 5 > 6 fails for both.
    expect(slice()).toEqual(newest);
  },
);

test('an older answer about a box leaves a pin alone that was read since', async () => {
  await readPins(market);
  const operation = 'locations.getPins';
  const body = { pins: [{ id: 4, geo: '52.3661,4.8964', av: '0,0,0' }] };
  app.control.answers({ operation, answers: [{ body, hold: 'older' }] });
  // Drops the market's first read from the list, so that the wait below sees the held one.
  app.takeAsked();
  const box = readPins(market);
  await waitFor(() => expect(app.takeAsked()).toEqual([operation]));
  // This read starts after that of the box and ends before it, so its 2,1,0 has to outlast the
  // 0,0,0 of the box.
  await app.store.dispatch(refreshPin(4));

  app.control.release({ hold: 'older' });
  await box.unwrap();
  expect(slice().pins[0]?.properties.av).toBe('2,1,0');
});

test('each picture of pins is looked up once', async () => {
  const look = async (...ids: number[]) => {
    await app.store.dispatch(fetchCustomPinImagesFromClusters(ids)).unwrap();
    // This is the whole log, not just the last call, so an unchanged list means that nothing was
    // asked.
    return app.control.log().map(({ args }) => args[0]);
  };
  const asked = { pinImages: { 1: 1, 3: 3 } };
  expect(await look(1, 3)).toEqual([asked]);
  expect(await look(1)).toEqual([asked]);
  // 1 is known by now, so the second question names 2 alone.
  expect(await look(1, 2)).toEqual([asked, { pinImages: { 2: 2 } }]);
  // 3 has no picture and therefore gets no entry.
  expect(slice().customPinImages).toEqual({
    1: `${app.url}/pictures/pin-harbour.png`,
    2: `${app.url}/pictures/pin-market.png`,
  });
  expect((await fetch(slice().customPinImages[1]!)).headers.get('content-type')).toBe('image/png');
});

test('filters survive a restart, and nothing of the map a logout', async () => {
  await app.signIn('full');
  await readPins(market);
  await app.store.dispatch(fetchLocations({ locations: { 4: '' } }));
  app.store.dispatch(setMapFilters({ free_only: true }));
  // A new store stands for the restart: it can know the filters only from Storage.
  expect(createStore().getState().publicCharging.mapFilters).toEqual({ free_only: true });

  AuthenticationService.resetAppState(app.store.dispatch);
  expect(slice()).toMatchObject({ mapFilters: {}, pins: [], locationsDetails: {} });
  // Filters left in Storage would come back with the next store.
  expect(Storage.getKey(MAP_FILTERS)).toBeNull();
});
