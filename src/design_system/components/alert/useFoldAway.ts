import { useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { scheduleOnRN, useAnimatedStyle, useSharedValue, withTiming } from '@/platform/motion';

/** Lets a view shrink and fade away; what lies below moves up meanwhile. */
export const useFoldAway = () => {
  const [state, setState] = useState<'shown' | 'folding' | 'gone'>('shown');
  const height = useSharedValue(0);
  const rest = useSharedValue(1);

  const foldAway = () => {
    setState('folding');
    rest.set(withTiming(0, { duration: 300 }, () => scheduleOnRN(setState, 'gone')));
  };
  const onLayout = ({ nativeEvent }: LayoutChangeEvent) => {
    if (state === 'shown') height.set(nativeEvent.layout.height);
  };
  // An untouched view keeps growing and shrinking with its content.
  const foldStyle = useAnimatedStyle(() =>
    rest.get() === 1 ? {} : { height: height.get() * rest.get(), opacity: rest.get() },
  );
  return { state, foldAway, onLayout, foldStyle };
};
