/*
 * Pairs a countdown with the wall-clock moment at which it should end. Starting the clock stores
 * that moment, a return to the foreground restarts the countdown from what is left of it, and an
 * active countdown at zero calls the callback.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { useAppState } from '@/core/app-state/useAppState';
import { useCountdown } from '@/shared';

/** Counts down to a moment, also while the app is away. */
export function useDeadline(onReached: () => void) {
  const { unformattedTime, isActive, startCountdown, stopCountdown } = useCountdown();
  const [deadline, setDeadline] = useState(0);

  // A countdown stands still while the app is away.
  const { isAppStateBackToForeground } = useAppState();
  const catchUp = useEffectEvent(() => {
    // With 12.3 seconds left it restarts at 13; a deadline already past gives 0, not a negative
    // number.
    if (isActive) startCountdown(Math.max(0, Math.ceil((deadline - Date.now()) / 1000)));
  });
  useEffect(() => {
    if (isAppStateBackToForeground) catchUp();
  }, [isAppStateBackToForeground]);

  const isReached = isActive && unformattedTime === 0;
  const reach = useEffectEvent(onReached);
  useEffect(() => {
    if (isReached) reach();
  }, [isReached]);

  return {
    secondsLeft: unformattedTime,
    stopClock: stopCountdown,
    startClock(seconds: number) {
      setDeadline(Date.now() + seconds * 1000);
      startCountdown(seconds);
    },
  };
}
