import { scheduleOnRN, useAnimatedReaction } from '@/platform/motion';
import { useBottomSheetInternal } from '@/platform/sheet';

/**
 * Tells whether the sheet that it stands in knows its size: without it commands are ignored. Browsers
 * take it away from screens that are hidden.
 */
export const ReadySignal = ({ onChange }: { onChange: (isReady: boolean) => void }) => {
  const { animatedLayoutState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get();
      return containerHeight > 0 && handleHeight > 0;
    },
    (isReady, wasReady) => {
      if (isReady !== !!wasReady) scheduleOnRN(onChange, isReady);
    },
  );
  return null;
};
