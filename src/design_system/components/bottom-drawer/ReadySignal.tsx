import { scheduleOnRN, useAnimatedReaction } from '@/platform/motion';
import { useBottomSheetInternal } from '@/platform/sheet';

/** Tells when the sheet that it stands in knows its size: before that it ignores commands. */
export const ReadySignal = ({ onReady }: { onReady: () => void }) => {
  const { animatedLayoutState } = useBottomSheetInternal();
  useAnimatedReaction(
    () => {
      const { containerHeight, handleHeight } = animatedLayoutState.get();
      return containerHeight > 0 && handleHeight > 0;
    },
    (isReady, wasReady) => {
      if (isReady && !wasReady) scheduleOnRN(onReady);
    },
  );
  return null;
};
