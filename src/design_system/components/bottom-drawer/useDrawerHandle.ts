import { useRef, type RefObject } from 'react';

import type { BottomSheetMethods } from '@/platform/sheet';

export interface BottomDrawerHandle {
  /** Shows the main content, from its top. */
  open: () => void;
  expand: () => void;
  close: () => void;
}

type Command = keyof BottomDrawerHandle;

/** Commands for the drawer. The sheet ignores those that come while it isn't ready: the last one waits. */
export const useDrawerHandle = (
  sheetRef: RefObject<BottomSheetMethods | null>,
  scrollToTop: () => void,
) => {
  const isReadyRef = useRef(false);
  const last = useRef<Command>(undefined);
  const waiting = useRef<Command>(undefined);

  const run = (command?: Command) => {
    if (command === 'open') sheetRef.current?.snapToIndex(0);
    else if (command) sheetRef.current?.[command]();
  };
  const order = (command: Command) => {
    last.current = command;
    if (isReadyRef.current) run(command);
    else waiting.current = command;
  };

  const handle: BottomDrawerHandle = {
    open() {
      order('open');
      scrollToTop();
    },
    expand: () => order('expand'),
    close: () => order('close'),
  };

  return {
    handle,
    isReadyRef,
    onReadyChange(isReady: boolean) {
      isReadyRef.current = isReady;
      if (!isReady) return;
      run(waiting.current);
      waiting.current = undefined;
    },
    /**
     * The sheet would open as far as the content was high when it was told to, and a closed one would
     * stay where the window ended before.
     */
    onStopsChange(isClosed: boolean) {
      if (last.current === 'open') run('open');
      else if (isClosed && last.current !== 'expand') sheetRef.current?.close({ duration: 0 });
    },
    onArrive() {
      last.current = undefined;
    },
  };
};
