import { useCallback, useRef, type RefObject } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

import type { BottomSheetScrollViewMethods } from '@/platform/sheet';

/** Keeps how far the content was scrolled: in another sheet it stands there again. */
export function useScrollPlace(
  listRef: RefObject<BottomSheetScrollViewMethods | null>,
  /** Always the same function. */
  onMove: () => void,
) {
  const last = useRef<{ y: number; list?: BottomSheetScrollViewMethods | null }>({ y: 0 });
  const onScroll = useCallback(
    ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, layoutMeasurement } = nativeEvent;
      // Browsers say of a hidden list that it is at its top.
      if (layoutMeasurement.height > 0)
        last.current = { y: contentOffset.y, list: listRef.current };
      onMove();
    },
    [listRef, onMove],
  );
  return {
    onScroll,
    /** A new list can't be scrolled before it has got its height. */
    onLayout() {
      const { y, list } = last.current;
      if (y > 0 && list !== listRef.current) listRef.current?.scrollTo({ y, animated: false });
    },
    scrollToTop() {
      last.current = { y: 0 };
      listRef.current?.scrollTo({ y: 0, animated: false });
    },
  };
}
