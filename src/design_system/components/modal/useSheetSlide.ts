import { useEffect, useState } from 'react';
import { useWindowDimensions } from 'react-native';

import {
  Gesture,
  scheduleOnRN,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/platform/motion';

const slide = { duration: 300 };

/** Slides a sheet up from below the screen, and lets it be dragged down and out. */
export const useSheetSlide = (onClose?: () => void) => {
  const { height } = useWindowDimensions();
  const offset = useSharedValue(height);
  const offsetBefore = useSharedValue(0);
  const [timesDraggedOut, setTimesDraggedOut] = useState(0);

  // A caller that leaves the sheet shown when it was dragged out gets it back.
  useEffect(() => {
    offset.set(withTiming(0, slide));
  }, [offset, timesDraggedOut]);

  const close = () => {
    onClose?.();
    setTimesDraggedOut((times) => times + 1);
  };
  const canClose = !!onClose;

  const drag = Gesture.Pan()
    .activeOffsetY(10)
    .onStart(() => offsetBefore.set(offset.get()))
    .onUpdate(({ translationY }) => {
      offset.set(Math.max(0, offsetBefore.get() + translationY));
    })
    .onEnd(() => {
      const isOut = canClose && offset.get() > height / 5;
      offset.set(
        withTiming(isOut ? height : 0, slide, (isFinished) => {
          if (isOut && isFinished) scheduleOnRN(close);
        }),
      );
    });

  const slideStyle = useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] }));
  return { drag, slideStyle };
};
