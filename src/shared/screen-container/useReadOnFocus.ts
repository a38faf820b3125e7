import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/**
 * Reads again whenever the driver comes to the screen. It may be what opening the screen reads as well: that is
 * still on its way then, and the cache doesn't ask twice.
 */
export function useReadOnFocus(read: () => unknown) {
  const isFocused = useIsFocused();
  const readNow = useEffectEvent(read);
  useEffect(() => {
    let isOnShow = isFocused;
    // All effects have begun their reads by then. A timer would let a quick answer come first.
    queueMicrotask(() => isOnShow && readNow());
    return () => {
      isOnShow = false;
    };
  }, [isFocused]);
}
