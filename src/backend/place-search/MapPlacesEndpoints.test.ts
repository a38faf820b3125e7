/** @jest-environment node */
import { integrationConfiguration } from '@/core/configuration';
import { startStoreForEach } from '@/core/start/startStore';

import { MapPlacesCacheKeys, MapPlacesEndpoints } from './MapPlacesEndpoints';

const { getGooglePlaces, getGooglePlaceDetails } = MapPlacesEndpoints.endpoints;

const app = startStoreForEach();
beforeEach(() => {
  // The host is read anew for each request, so setting it here is enough to lead the requests to
  // the test's server.
  integrationConfiguration.google!.placesHost = app.url;
});

test('a typed text arrives whole, and what it finds can be looked up', async () => {
  // Unencoded, the ampersand would end the input parameter after 'mall ' and begin another one.
  const { data } = await app.store.dispatch(
    getGooglePlaces.initiate({
      searchText: 'mall & cin',
      googleApiKey: 'a-key',
      radius: 50_000,
      language: 'nb-NO',
      location: '52.37,4.9',
    }),
  );
  expect(data?.predictions).toEqual([
    { place_id: 'north-mall', description: 'North Mall & Cinema, Noorderplein 60, Veldhaven' },
  ]);
  const [{ args: asked } = { args: [] }] = app.control.log();
  // Comparing entries checks the order of the parameters too. All values are strings, as they have
  // travelled in an address: the radius 50000 arrives as '50000'.
  expect(Object.entries(asked[0] as object)).toEqual([
    ['key', 'a-key'],
    ['input', 'mall & cin'],
    ['radius', '50000'],
    ['language', 'nb-NO'],
    ['location', '52.37,4.9'],
  ]);
});

test('the map sees the answer that the search box asked for last', async () => {
  // These are mutations, which would each keep an answer of their own. The fixed key makes both
  // calls share one entry, so the second answer replaces the first.
  const look = (placeId: string) =>
    app.store.dispatch(
      getGooglePlaceDetails.initiate(
        { placeId, googleApiKey: 'a-key' },
        { fixedCacheKey: MapPlacesCacheKeys.GetDetails },
      ),
    );
  await look('north-mall');
  await look('moat-park');
  // The answer of a mutation is selected by its cache key, not by the place that was asked for.
  const { data } = getGooglePlaceDetails.select(MapPlacesCacheKeys.GetDetails)(
    app.store.getState(),
  );
  expect(data?.result?.geometry?.location).toEqual({ lat: 52.3543, lng: 4.8965 });
});
