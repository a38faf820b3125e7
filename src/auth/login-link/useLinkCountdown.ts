import { useEffect, useEffectEvent } from 'react';

import { useAppState } from '@/core/app-state/useAppState';
import { getRemainingSeconds, useCountdown } from '@/shared/useCountdown';

import { useLoginType } from '../login/useLoginType';

const FOCUS_DELAY_MS = 100;

/** Counts down how long the last login link can be used. `onStart` follows each start of the count. */
export function useLinkCountdown(onStart: () => void) {
  const { createdAtLoginLink, lifetimeInMinutes } = useLoginType();
  const isInUse = useAppState().currentAppState === 'active';
  const { isActive, remainingTime, startCountdown, stopCountdown, unformattedTime } =
    useCountdown();

  const tellStart = useEffectEvent(onStart);
  const start = useEffectEvent(() => {
    const seconds = getRemainingSeconds(createdAtLoginLink, lifetimeInMinutes);
    // A link can run out while the app is away.
    if (seconds > 0 || isActive) startCountdown(seconds);
    if (seconds === 0) return undefined;
    const timer = setTimeout(() => tellStart(), FOCUS_DELAY_MS);
    return () => clearTimeout(timer);
  });
  // Also on return: who comes from his mails has the code at hand.
  useEffect(() => start(), [createdAtLoginLink, lifetimeInMinutes, isInUse]);

  return {
    remainingTime,
    stopCountdown,
    isRunning: unformattedTime > 0,
    hasRunOut: isActive && unformattedTime === 0,
  };
}
