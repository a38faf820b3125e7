import { scheduleOnRN, useAnimatedReaction } from '@/platform/motion';
import { useBottomSheetInternal } from '@/platform/sheet';

interface ReadySignalProps {
  /** Also hears how far the content was scrolled. */
  onChange: (isReady: boolean, offset: number) => void;
  /** The stops have moved, as when the main content has another height. */
  onStopsChange: () => void;
}

/**
 * Tells whether the sheet that it stands in knows its size: without it commands are ignored. Browsers
 * take it away from screens that are hidden.
 */
export const ReadySignal = ({ onChange, onStopsChange }: ReadySignalProps) => {
  const { animatedDetentsState, animatedLayoutState, animatedScrollableState } =
    useBottomSheetInternal();
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get();
      return containerHeight > 0 && handleHeight > 0;
    },
    (isReady, wasReady) => {
      if (isReady === !!wasReady) return;
      scheduleOnRN(onChange, isReady, animatedScrollableState.get().contentOffsetY);
    },
  );
  useAnimatedReaction(
    () => String(animatedDetentsState.get().detents),
    (stops, before) => {
      if (before && stops !== before) scheduleOnRN(onStopsChange);
    },
  );
  return null;
};
