import { scheduleOnRN, useAnimatedReaction } from '@/platform/motion';
import { useBottomSheetInternal } from '@/platform/sheet';

import { CLOSED } from './useDrawerPlace';

interface SheetSignalsProps {
  onChange: (isReady: boolean) => void;
  /** The stops have moved, as when the main content or the window has another height. */
  onStopsChange: () => void;
  /** Hears of each stop, and of a place between two when it comes there. */
  onMove: (place: number) => void;
}

/**
 * Tells where the sheet that it stands in is, and whether it knows its size: without it commands are
 * ignored. Browsers take it away from screens that are hidden.
 */
export const SheetSignals = ({ onChange, onStopsChange, onMove }: SheetSignalsProps) => {
  const { animatedDetentsState, animatedIndex, animatedLayoutState, animatedPosition } =
    useBottomSheetInternal();
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get();
      return containerHeight > 0 && handleHeight > 0;
    },
    (isReady, wasReady) => {
      if (isReady !== !!wasReady) scheduleOnRN(onChange, isReady);
    },
  );
  useAnimatedReaction(
    () => String(animatedDetentsState.get().detents),
    (stops, before) => {
      if (before && stops !== before) scheduleOnRN(onStopsChange);
    },
  );
  // The sheet's own events leave out what happens when it is turned back halfway.
  useAnimatedReaction(
    () => {
      const { containerHeight } = animatedLayoutState.get();
      const place = animatedIndex.get();
      // In a window that has just got lower, an open sheet lies below it for a moment. Without motion it
      // is back up before its index knows.
      const isMistaken = place === CLOSED && animatedPosition.get() !== containerHeight;
      return isMistaken ? undefined : place;
    },
    (now, before) => {
      if (now === undefined || now === before) return;
      const isNews = Number.isInteger(now) || Math.ceil(now) !== Math.ceil(before ?? CLOSED);
      if (isNews) scheduleOnRN(onMove, now);
    },
  );
  return null;
};
