/** @jest-environment node */
import { act, cleanup, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { selectCurrentFavoritePinLocation, setFavoriteLocation } from '@/backend/map';
import { startStore } from '@/core/store/startStore';

import { useVisiblePins } from './useVisiblePins';

const region = { latitude: 52.4, longitude: 4.8, latitudeDelta: 0.1, longitudeDelta: 0.1 };

test('a movement that rests late does not end the flight to a favourite chosen meanwhile', async () => {
  const { store, stop } = await startStore();
  jest.useFakeTimers();
  const { result } = renderHook(
    () => useVisiblePins({ isBackToForeground: false, onPins: () => {} }),
    {
      wrapper: ({ children }: { children: ReactNode }) => (
        <Provider store={store}>{children}</Provider>
      ),
    },
  );
  const rest = () => act(() => jest.advanceTimersByTime(700));
  const favorite = () => selectCurrentFavoritePinLocation(store.getState());

  act(() => result.current.showRegion(region, false));
  act(() => void store.dispatch(setFavoriteLocation({ id: 7, location: '52.4,4.8' } as never)));
  rest();
  expect(favorite()).toBeDefined();

  act(() => result.current.showRegion(region, false));
  rest();
  expect(favorite()).toBeUndefined();

  cleanup();
  jest.useRealTimers();
  await stop();
});
