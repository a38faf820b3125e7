/** @jest-environment node */
import { renderHook } from '@testing-library/react-native';

import { fetchPins } from '@/backend/map';
import { startStoreForEach } from '@/core/start/startStore';
import { Storage, StorageKeyEnum } from '@/core/storage';

import { useMapFilters } from './useMapFilters';

const mapBoundaries = {
  northEast: { latitude: 52.5, longitude: 5 },
  southWest: { latitude: 52.2, longitude: 4.7 },
};
const stored = () => Storage.getKey(StorageKeyEnum.MAP_FILTERS);

const app = startStoreForEach();

test('filters come into force once the map is read with them, or before it ever was', async () => {
  const { result } = renderHook(useMapFilters, { wrapper: app.Frame });
  await app.run(() => result.current.updateFilters({ free_only: true }));
  expect(stored()).toEqual({ free_only: true });
  await app.run(() => result.current.resetFilters());
  expect(stored()).toBeNull();

  await app.run(() => app.store.dispatch(fetchPins({ mapBoundaries, mapFilters: {}, limit: 500 })));
  app.control.answers({ operation: 'locations.getPins', answers: [{ status: 500 }] });
  const failing = () => result.current.updateFilters({ min_power: 100 });
  await app.run(() => expect(failing()).rejects.toBeTruthy());
  expect(stored()).toBeNull();
  await app.run(failing);
  expect(stored()).toEqual({ min_power: 100 });
  expect(app.store.getState().publicCharging.pins.length).toBeLessThan(20);
});
