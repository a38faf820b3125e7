import { useEffect, useEffectEvent, useRef, useState } from 'react';

import {
  removeSelectedFavoriteLocation,
  selectCurrentFavoritePinLocation,
  selectMapFilters,
  selectPinsFilters,
  type MapRegion,
  type PinFeature,
} from '@/backend/map';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { useDebouncedCallback, useSettings } from '@/shared';

import { getBoundaries } from './regions';
import { useLocations } from './useLocations';

const SETTLING_MS = 700;

interface VisiblePinsOptions {
  isBackToForeground: boolean;
  onPins: (pins: PinFeature[]) => void;
}

/** Keeps the pins of what the map shows loaded, once the driver has stopped moving it. */
export function useVisiblePins({ isBackToForeground, onPins }: VisiblePinsOptions) {
  const dispatch = useAppDispatch();
  const { fetchPins } = useLocations();
  const mapFilters = useAppSelector(selectMapFilters);
  const pinsFilters = useAppSelector(selectPinsFilters);
  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  const { isPinsAvailabilityEnabled, pinsLimit } = useSettings().features?.pins ?? {};
  const [region, setRegion] = useState<MapRegion>();
  const [loads, setLoads] = useState(0);
  const pending = useRef<MapRegion>(undefined);

  async function loadPins(shown: MapRegion) {
    setLoads((count) => count + 1);
    try {
      const boundaries = getBoundaries(shown);
      onPins(await fetchPins(boundaries, mapFilters, isPinsAvailabilityEnabled, pinsLimit));
    } catch {
      // The pins that are there stay, and the next movement asks again.
    } finally {
      setLoads((count) => count - 1);
    }
  }

  function handlePending() {
    const shown = pending.current;
    if (!shown) return;
    pending.current = undefined;
    setRegion(shown);
    // The flight to a favourite ends here. Its pin stays by itself until the driver looks around.
    if (favorite) dispatch(removeSelectedFavoriteLocation());
    else void loadPins(shown);
  }
  const handleSoon = useDebouncedCallback(handlePending, SETTLING_MS);

  // The filters can change while pins are on their way that were asked for with the old ones.
  const correctPins = useEffectEvent(() => {
    if (!region || favorite || !pinsFilters) return;
    if (JSON.stringify(pinsFilters) !== JSON.stringify(mapFilters)) void loadPins(region);
  });
  const isLoading = loads > 0;
  useEffect(() => {
    if (!isLoading) void Promise.resolve().then(() => correctPins());
  }, [mapFilters, isLoading]);

  const refresh = useEffectEvent(() => {
    if (region && !favorite) void loadPins(region);
  });
  useEffect(() => {
    if (isBackToForeground) void Promise.resolve().then(() => refresh());
  }, [isBackToForeground]);

  return {
    /** What was loaded last. */
    region,
    isLoading,
    showRegion(shown: MapRegion, isAwaited: boolean) {
      pending.current = shown;
      if (isAwaited) handlePending();
      else handleSoon();
    },
  };
}
