/** @jest-environment node */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { getEvse, fetchLocations, selectLocations } from '@/backend/map';
import { startStoreForEach } from '@/core/start/startStore';

import { useCanStartCharging } from './useCanStartCharging';
import { useLocationDetails } from './useLocationDetails';

const app = startStoreForEach();

const DETAILS = 'locations.createLocations';

test('a location is read once, and again after a failure when that is wanted', async () => {
  app.control.answers({ operation: DETAILS, answers: [{ status: 500 }] });
  const { result, rerender } = renderHook(({ id }: { id?: number }) => useLocationDetails(id), {
    wrapper: app.Frame,
    initialProps: { id: 1 },
  });
  expect(result.current).toMatchObject({ isLoadingLocationDetails: true, hasLocationError: false });
  await waitFor(() => expect(result.current.hasLocationError).toBe(true));
  await act(() => result.current.fetchLocation());
  await waitFor(() => expect(result.current.locationDetails?.name).toBe('Old Harbour'));
  expect(result.current).toMatchObject({
    isLoadingLocationDetails: false,
    hasLocationError: false,
  });

  app.takeAsked();
  rerender({ id: undefined });
  rerender({ id: 1 });
  expect(result.current.locationDetails?.name).toBe('Old Harbour');
  // The backend has its pin, but not its details.
  rerender({ id: 11 });
  await waitFor(() => expect(result.current.hasLocationError).toBe(true));
  expect(app.takeAsked()).toEqual([DETAILS]);
});

test.each([
  ['full', '5002', true],
  // Held for this driver, and for another.
  ['busy', '5014', true],
  ['full', '5014', false],
  // Nothing can pay, but it is free.
  ['nocard', '5002', false],
  ['nocard', 'free', true],
  ['full', 'charging not allowed', false],
])('%s may charge at %s: %s', async (account, charger, expected) => {
  app.control.changeState({
    path: 'settings.global.features.payments.isBalanceEnabled',
    value: false,
  });
  await app.signIn(account);
  const ids = { locations: { 1: '', 2: '', 5: '', 6: '' } } as const;
  const { tariffs } = (await app.store.dispatch(fetchLocations(ids)).unwrap())!;
  const zones = Object.values(selectLocations(app.store.getState())!).flatMap((one) => one.zones);
  const tariff = tariffs!.find(({ priceType }) => priceType === charger);
  const evse = tariff
    ? zones.flatMap(({ evses }) => evses!).find(({ tariffId }) => tariffId === tariff.id)
    : getEvse(charger, zones);
  const { result } = renderHook(() => useCanStartCharging(evse!), { wrapper: app.Frame });
  await app.run();
  expect(result.current).toBe(expected);
});
