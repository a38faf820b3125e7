import { useRef, useState, type RefObject } from 'react';
import type { LayoutChangeEvent } from 'react-native';

export const CLOSED = -1;

/** Keeps the sheet's place, which has fractions on the way from one stop to the next. */
export const useDrawerPlace = (
  /** Without a size the sheet has no place either. */
  isReadyRef: RefObject<boolean>,
  onArrive: (index: number) => void,
) => {
  const lastStop = useRef(CLOSED);
  /** The place that the drawer is at, or the higher one of the two that it is between. */
  const [index, setIndex] = useState(CLOSED);

  const onMove = (now: number) => {
    if (!isReadyRef.current) return;
    setIndex(Math.ceil(now));
    if (!Number.isInteger(now) || now === lastStop.current) return;
    lastStop.current = now;
    onArrive(now);
  };
  // Browsers take its size from a screen that is hidden. The sheet would come back somewhere else, so
  // another one begins where it was. The first one, which is closed, leaves what lies beneath it the first frame.
  const [sheet, setSheet] = useState({ isShown: false, index: CLOSED });
  const onFrameLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    const isShown = nativeEvent.layout.height > 0;
    setSheet((old) => (old.isShown === isShown ? old : { isShown, index: lastStop.current }));
  };
  return { index, isClosed: () => lastStop.current === CLOSED, sheet, onFrameLayout, onMove };
};
