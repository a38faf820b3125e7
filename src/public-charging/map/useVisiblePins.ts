import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useStore } from 'react-redux';

import {
  removeSelectedFavoriteLocation,
  selectCurrentFavoritePinLocation,
  selectMapBoundaries,
  selectMapFilters,
  selectMissesOfPins,
  selectPins,
  selectPinsFilters,
  type MapFilters,
  type MapRegion,
  type PinFeature,
} from '@/backend/map';
import { useInSight, useOnSight } from '@/core/navigation/useInSight';
import { useSettings } from '@/core/settings/useSettings';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import { useDebouncedCallback } from '@/shared/useDebouncedCallback';

import type { QuestionBeside } from './earlyPins';
import { getBoundaries, isInRegion } from './regions';
import { useLocations } from './useLocations';

const SETTLING_MS = 700;

interface Opening {
  /** Gives none once the map has opened. */
  readFirst: (question: QuestionBeside) => Promise<PinFeature[] | undefined>;
  /** Gets what stays on the map. */
  fitNearest: (pins: PinFeature[]) => void;
}

/** Keeps the pins of what the map shows loaded: after a drag once the driver has stopped moving it. */
export function useVisiblePins(opening: Opening) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const mapFilters = useAppSelector(selectMapFilters);
  const favorite = useAppSelector(selectCurrentFavoritePinLocation);
  const misses = useAppSelector(selectMissesOfPins);
  const [region, setRegion] = useState<MapRegion>();
  const pending = useRef<{ shown: MapRegion; towards: typeof favorite }>(undefined);
  const { loadPins, isLoading, outdatedLoads } = useLoadPins(opening);

  function handlePending() {
    if (!pending.current) return;
    const { shown, towards } = pending.current;
    pending.current = undefined;
    setRegion(shown);
    if (!favorite) void loadPins(shown);
    // The flight to a favourite ends here, unless an earlier movement has only now come to rest. Its
    // pin stays by itself until the driver looks around.
    else if (favorite === towards) dispatch(removeSelectedFavoriteLocation());
  }
  const handleSoon = useDebouncedCallback(handlePending, SETTLING_MS);

  // New filters are read for the part of the map that was read last, which the driver may have left.
  const isInSight = useInSight();
  function correctPins() {
    if (!region || favorite || isLoading || !isInSight()) return;
    // Of what nobody has asked for nobody needs to see that it comes.
    if (!isUpToDate(getState(), region)) void loadPins(region, misses > 0);
  }
  useOnSight(correctPins);
  const correctSoon = useEffectEvent(correctPins);
  useEffect(() => {
    void Promise.resolve().then(() => correctSoon());
  }, [mapFilters, outdatedLoads, misses]);

  return {
    /** What was loaded last. */
    region,
    isLoading,
    showRegion(shown: MapRegion, isDrag: boolean) {
      pending.current = { shown, towards: selectCurrentFavoritePinLocation(getState()) };
      if (isDrag) handleSoon();
      else handlePending();
    },
  };
}

/** Reads the pins of a part of the map with the filters in force. */
function useLoadPins({ readFirst, fitNearest }: Opening) {
  const { t } = useTranslation();
  const { showErrorToast } = useToast();
  const { getState } = useStore<RootState>();
  const { fetchPins } = useLocations();
  const mapFilters = useAppSelector(selectMapFilters);
  const { isPinsAvailabilityEnabled, pinsLimit } = useSettings().features?.pins ?? {};
  const [loads, setLoads] = useState(0);
  const [outdatedLoads, setOutdatedLoads] = useState(0);

  const isQuietlyLoading = useRef(false);

  async function loadPins(shown: MapRegion, isQuiet = false) {
    if (isQuiet && isQuietlyLoading.current) return;
    isQuietlyLoading.current ||= isQuiet;
    if (!isQuiet) setLoads((count) => count + 1);
    try {
      const pins =
        (await readFirst({ mapFilters, isPinsAvailabilityEnabled, limit: pinsLimit })) ??
        (await fetchPins(getBoundaries(shown), mapFilters, isPinsAvailabilityEnabled, pinsLimit));
      if (areInForce(getState(), mapFilters)) fitNearest(pins);
    } catch {
      // The pins that are there stay, and the next movement asks again. With none in sight the map
      // would say that there are no chargers.
      const isEmpty = !selectPins(getState()).some(isInRegion(shown));
      if (isEmpty) showErrorToast(t('common:generic-error.message'));
    } finally {
      if (isQuiet) isQuietlyLoading.current = false;
      else setLoads((count) => count - 1);
      if (!areInForce(getState(), mapFilters)) setOutdatedLoads((count) => count + 1);
    }
  }

  return {
    loadPins,
    isLoading: loads > 0,
    /** How often other filters were in force by the time that the pins came. */
    outdatedLoads,
  };
}

const isSame = (one: unknown, other: unknown) => JSON.stringify(one) === JSON.stringify(other);

// The filters can change while pins are on their way that were asked for with the old ones.
const areInForce = (state: RootState, filters: MapFilters) =>
  isSame(filters, selectMapFilters(state));

/** Whether the pins are those of what the map shows. One that was asked for by name stays by itself. */
function isUpToDate(state: RootState, shown: MapRegion) {
  if (selectMissesOfPins(state)) return false;
  const pinsFilters = selectPinsFilters(state);
  if (!pinsFilters) return selectPins(state).length > 0;
  return areInForce(state, pinsFilters) && isSame(selectMapBoundaries(state), getBoundaries(shown));
}
