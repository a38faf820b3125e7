import { useRef, type RefObject } from 'react';

import type { BottomSheetMethods, BottomSheetScrollViewMethods } from '@/platform/sheet';

export interface BottomDrawerHandle {
  /** Shows the main content, from its top. */
  open: () => void;
  expand: () => void;
  close: () => void;
}

/** Commands for the drawer. The sheet ignores those that come while it isn't ready: the last one waits. */
export const useDrawerHandle = (
  sheetRef: RefObject<BottomSheetMethods | null>,
  scrollViewRef: RefObject<BottomSheetScrollViewMethods | null>,
  isReadyRef: RefObject<boolean>,
) => {
  const waiting = useRef<() => void>(undefined);
  const command = (run: () => void) => {
    if (isReadyRef.current) run();
    else waiting.current = run;
  };

  const handle: BottomDrawerHandle = {
    open() {
      command(() => sheetRef.current?.snapToIndex(0));
      scrollViewRef.current?.scrollTo({ y: 0, animated: false });
    },
    expand: () => command(() => sheetRef.current?.expand()),
    close: () => command(() => sheetRef.current?.close()),
  };
  const onReadyChange = (isReady: boolean) => {
    isReadyRef.current = isReady;
    if (!isReady) return;
    waiting.current?.();
    waiting.current = undefined;
  };
  return { handle, onReadyChange };
};
