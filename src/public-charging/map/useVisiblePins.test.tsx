/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import {
  fetchPins,
  selectCurrentFavoritePinLocation,
  selectMapBoundaries,
  setFavoriteLocation,
  setMapFilters,
} from '@/backend/map';
import { startStoreForEach } from '@/core/start/startStore';

import { getBoundaries } from './regions';
import { useVisiblePins } from './useVisiblePins';

const region = { latitude: 52.4, longitude: 4.8, latitudeDelta: 0.1, longitudeDelta: 0.1 };

const opening = { readFirst: async () => undefined, fitNearest: () => {} };

const app = startStoreForEach();

async function showMap() {
  const { result } = renderHook(() => useVisiblePins(opening), { wrapper: app.Frame });
  await act(async () => {});
  return result;
}

test('a drag that rests late does not end the flight to a favourite chosen meanwhile', async () => {
  const { store } = app;
  jest.useFakeTimers();
  const result = await showMap();
  const rest = () => act(() => jest.advanceTimersByTime(700));
  const favorite = () => selectCurrentFavoritePinLocation(store.getState());

  act(() => result.current.showRegion(region, true));
  act(() => void store.dispatch(setFavoriteLocation({ id: 7, location: '52.4,4.8' } as never)));
  rest();
  expect(favorite()).toBeDefined();

  act(() => result.current.showRegion(region, false));
  rest();
  expect(favorite()).toBeUndefined();
  jest.useRealTimers();
});

test.each([
  ['slow', {}],
  ['failing', { status: 500 }],
])('filters of an earlier place are asked for here too after a %s read', async (_, answer) => {
  const operation = 'locations.getPins';
  const result = await showMap();
  act(() => result.current.showRegion(region, false));
  await waitFor(() => expect(selectMapBoundaries(app.store.getState())).not.toBeNull());

  const here = { ...region, latitude: 52.3 };
  app.takeAsked();
  app.control.answers({ operation, answers: [{ ...answer, hold: 'slow' }] });
  act(() => result.current.showRegion(here, false));
  await waitFor(() => expect(app.takeAsked()).toEqual([operation]));

  // As the menu does it, for the part of the map that it knows.
  const mapFilters = { free_only: true } as const;
  const question = { mapBoundaries: getBoundaries(region), mapFilters, limit: 500 };
  await act(() => app.store.dispatch(fetchPins(question)).unwrap());
  act(() => void app.store.dispatch(setMapFilters(mapFilters)));
  app.control.release({ hold: 'slow' });
  await waitFor(() =>
    expect(app.store.getState().publicCharging).toMatchObject({
      mapBoundaries: getBoundaries(here),
      pinsFilters: mapFilters,
    }),
  );
});
