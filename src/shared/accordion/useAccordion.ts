import { useCallback, useEffect, useState } from 'react';
import type { View } from 'react-native';

import {
  measure,
  scheduleOnUI,
  useAnimatedRef,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from '@/platform/motion';

/** The moving parts of a section that opens and closes. `animatedRef` goes to its content. */
export function useAccordion() {
  const [isOpen, setIsOpen] = useState(false);
  const animatedRef = useAnimatedRef<View>();
  const height = useSharedValue(0);
  const progress = useSharedValue(0);
  const heightAnimationStyle = useAnimatedStyle(() => ({ height: height.get() }));

  /** Opens the section, or closes it. */
  const setHeight = useCallback(() => setIsOpen((wasOpen) => !wasOpen), []);

  /** Takes in content that has changed its size. */
  const updateHeight = useCallback(
    () =>
      scheduleOnUI(() => {
        'worklet';
        height.set(withTiming(measure(animatedRef)?.height ?? 0));
      }),
    [animatedRef, height],
  );

  useEffect(() => {
    progress.set(withTiming(isOpen ? 1 : 0));
    if (isOpen) updateHeight();
    else height.set(withTiming(0));
  }, [isOpen, progress, height, updateHeight]);

  return { animatedRef, heightAnimationStyle, progress, setHeight, updateHeight, isOpen };
}
