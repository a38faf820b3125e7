/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { skipWaits, startStoreForEach } from '@/core/start/startStore';

import { getEvseByIdentifier } from '../map';
import { LocationEndpoints } from './LocationEndpoints';

const { getPin, getFilters, getLocationByEvseIdentifier } = LocationEndpoints.endpoints;

const app = startStoreForEach();

test('a pin that is asked for is the only one on the map', async () => {
  const { data } = await app.store.dispatch(getPin.initiate(4));
  expect(data).toMatchObject({
    properties: { id: 4 },
    geometry: { coordinates: [4.8964, 52.3661] },
  });
  expect(app.store.getState().publicCharging).toMatchObject({ pins: [data], pinIndexes: { 4: 0 } });

  for (const body of [{}, { pins: [] }]) {
    app.control.answers({ operation: 'locations.getPinById', answers: [{ body }] });
    const { error } = await app.store.dispatch(getPin.initiate(21));
    expect(error).toMatchObject({ message: 'No pins result' });
    expect(app.store.getState().publicCharging.pins).toEqual([data]);
  }
});

test('a pin that nobody waits for any longer leaves the map as it is', async () => {
  app.control.answers({ operation: 'locations.getPinById', answers: [{ hold: 'slow' }] });
  const reading = app.store.dispatch(getPin.initiate(4));
  await waitFor(() => expect(app.takeAsked()).toHaveLength(1));
  reading.abort();
  app.control.release({ hold: 'slow' });
  const { data } = await app.store.dispatch(getPin.initiate(21));
  expect(app.store.getState().publicCharging.pins).toEqual([data]);
});

test('the operator says what the map can be filtered by', async () => {
  const { data } = await app.store.dispatch(getFilters.initiate());
  expect(data).toMatchObject({
    enabled_filters: { power: true },
    config_values: { max_power: 350 },
  });
});

test('a code leads to its charge point', async () => {
  const { data } = await app.store.dispatch(getLocationByEvseIdentifier.initiate('5002'));
  expect(data?.locations?.map(({ name }) => name)).toEqual(['Old Harbour']);
  expect(data?.tariffs?.map(({ id }) => id)).toEqual([2]);
  expect(getEvseByIdentifier(data?.evseIdentifier, data?.locations?.[0]?.zones)?.id).toBe('12');
});

test.each([
  ['../profile', ['../profile']],
  ['5001?a=b#c', ['5001?a=b#c']],
  ['..', []],
  ['.', []],
])('the code "%s" of a stranger leads nowhere else', async (code, asked) => {
  app.control.answers({
    operation: 'locations.getLocationWithEVSEIdentifierById',
    answers: [{ body: { locations: [] } }],
  });
  await skipWaits(() => app.store.dispatch(getLocationByEvseIdentifier.initiate(code)));
  expect(app.control.log()).toEqual(
    asked.map((name) => expect.objectContaining({ args: [name], status: 200 })),
  );
});
