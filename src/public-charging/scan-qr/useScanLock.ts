import { useCallback, useEffect, useRef, useState } from 'react';

const REARM_AFTER_MS = 1500;

/** Lets one code through at a time: the camera goes on reporting it while it is looked up. */
export function useScanLock() {
  const isHeld = useRef(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [isLocked, setIsLocked] = useState(false);

  const set = useCallback((isNowHeld: boolean) => {
    clearTimeout(timer.current);
    isHeld.current = isNowHeld;
    setIsLocked(isNowHeld);
  }, []);
  useEffect(() => () => clearTimeout(timer.current), []);

  return {
    isLocked,
    /** Whether it was free. */
    take() {
      if (isHeld.current) return false;
      set(true);
      return true;
    },
    release: () => set(false),
    /** After a failure: the driver needs a moment to turn to another code. */
    releaseSoon() {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => set(false), REARM_AFTER_MS);
    },
  };
}
