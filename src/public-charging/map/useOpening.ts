import { useEffect, useEffectEvent, useRef, type RefObject } from 'react';

import type { PinFeature } from '@/backend/map';
import { useAppDispatch } from '@/core/store';
import type { Position } from '@/platform/location';
import type { MapHandle } from '@/platform/map';

import { awaitEarlyPins, readPinsBeside, takeEarlyPins, type QuestionBeside } from './earlyPins';
import { getQuarterAround, getRegionAt, zooms } from './regions';
import { useLocations } from './useLocations';

const ROOM = 40;
const PIN_HEIGHT = 84;
/** Around the start and the nearest pin, which stands on its place. */
const edges = { top: ROOM + PIN_HEIGHT, right: ROOM, bottom: ROOM, left: ROOM };

interface OpeningOptions {
  map: RefObject<MapHandle | null>;
  /** The driver's position, or what stands in for it. */
  start?: Position;
  hasLeft: RefObject<boolean>;
}

/**
 * Leads the map to each start, and then to the charger that is nearest to it, as long as the driver
 * doesn't look elsewhere.
 */
export function useOpening({ map, start, hasLeft }: OpeningOptions) {
  const dispatch = useAppDispatch();
  const { geNearestPinLocation } = useLocations();
  const { latitude = 0, longitude = 0 } = start ?? {};
  const hasShownPin = useRef(false);
  const isFitted = useRef(false);

  const isOver = () => hasLeft.current || isFitted.current || !latitude || !longitude;

  function fitNearest(pins: PinFeature[]) {
    if (isOver()) return;
    const nearest = geNearestPinLocation({ latitude, longitude }, pins);
    if (!nearest || !map.current) return;
    isFitted.current = true;
    const places = [{ latitude, longitude }, nearest];
    places.push(...getQuarterAround({ latitude, longitude }, nearest));
    // On the way to the first pin there is nothing to see: a flight would only keep the driver waiting.
    map.current.fitToPositions(places, edges, hasShownPin.current);
    hasShownPin.current = true;
  }

  const begin = useEffectEvent(() => {
    isFitted.current = false;
    fitNearest(takeEarlyPins() ?? []);
    if (hasLeft.current || isFitted.current) return;
    const duration = hasShownPin.current ? undefined : 0;
    map.current?.animateToRegion(getRegionAt([longitude, latitude], zooms.user), duration);
  });
  useEffect(() => {
    if (latitude && longitude) begin();
  }, [latitude, longitude]);

  return {
    /** Takes the pins that have been read. */
    fitNearest,
    /** Reads the pins that the map begins with. */
    async readFirst(question: QuestionBeside) {
      const early = awaitEarlyPins();
      if (isOver()) return undefined;
      const pins =
        (await early) ?? (await dispatch(readPinsBeside({ latitude, longitude }, question)));
      // Far from all chargers the map asks about what it shows.
      return pins?.length ? pins : undefined;
    },
  };
}
