import { useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { scheduleOnRN, useAnimatedReaction, useSharedValue } from '@/platform/motion';

export const CLOSED = -1;

/**
 * Follows the sheet's own place, with fractions on the way. Its events leave out what happens when
 * it is turned back halfway.
 */
export const useDrawerPlace = (
  /** Without a size the sheet has no place either. */
  isReadyRef: RefObject<boolean>,
  onArrive: (index: number) => void,
) => {
  const place = useSharedValue(CLOSED);
  const lastStop = useRef(CLOSED);
  /** The place that the drawer is at, or the higher one of the two that it is between. */
  const [index, setIndex] = useState(CLOSED);

  const move = (now: number) => {
    if (!isReadyRef.current) return;
    setIndex(Math.ceil(now));
    if (!Number.isInteger(now) || now === lastStop.current) return;
    lastStop.current = now;
    onArrive(now);
  };
  useAnimatedReaction(
    () => place.get(),
    (now, before) => {
      const isNews = Number.isInteger(now) || Math.ceil(now) !== Math.ceil(before ?? CLOSED);
      if (isNews && now !== before) scheduleOnRN(move, now);
    },
  );

  // Browsers take its size from a screen that is hidden. The sheet would come back somewhere else, so
  // another one begins where it was.
  const [sheet, setSheet] = useState({ isShown: true, index: CLOSED });
  const onFrameLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const isShown = nativeEvent.layout.height > 0;
    setSheet((old) => (old.isShown === isShown ? old : { isShown, index: lastStop.current }));
  };
  return { place, index, sheet, onFrameLayout };
};
