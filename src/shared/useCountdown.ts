import { useCallback, useEffect, useEffectEvent, useRef, useState } from 'react';

import { useNumberFormatters } from '@/shared/numbers/useNumberFormatters';

const SECOND_MS = 1000;

/**
 * Counts seconds down to 0, where it stays active until it is stopped or started again. Those that pass
 * while the app is away count as well.
 */
export function useCountdown({ onCountdownFinished }: { onCountdownFinished?: () => void } = {}) {
  const { formatSeconds } = useNumberFormatters();
  const [secondsLeft, setSecondsLeft] = useState(0);
  const [isActive, setIsActive] = useState(false);
  const end = useRef(0);
  const finish = useEffectEvent(() => onCountdownFinished?.());

  useEffect(() => {
    if (!isActive) return;
    if (secondsLeft === 0) return finish();
    const timer = setTimeout(() => {
      const left = Math.ceil((end.current - Date.now()) / SECOND_MS);
      setSecondsLeft(Math.max(0, Math.min(left, secondsLeft - 1)));
    }, SECOND_MS);
    return () => clearTimeout(timer);
  }, [isActive, secondsLeft]);

  const startCountdown = useCallback((seconds: number) => {
    end.current = Date.now() + seconds * SECOND_MS;
    setSecondsLeft(seconds);
    setIsActive(true);
  }, []);
  const stopCountdown = useCallback(() => {
    setSecondsLeft(0);
    setIsActive(false);
  }, []);

  return {
    remainingTime: formatSeconds(secondsLeft),
    unformattedTime: secondsLeft,
    isActive,
    startCountdown,
    stopCountdown,
  };
}

/** In milliseconds by this phone's clock, by start and minutes. */
const ends = new Map<string, number>();

/**
 * Whole seconds until so many minutes after the start have passed. A phone's clock may say that it is still to come:
 * then they count from when it was first asked about.
 */
export function getRemainingSeconds(start?: string | null, minutes?: number | null) {
  if (!start || !minutes) return 0;
  const now = Date.now();
  const period = `${start} ${minutes}`;
  const end = Math.min(Date.parse(start), now) + minutes * 60 * SECOND_MS;
  ends.set(period, Math.min(end, ends.get(period) ?? end));
  return Math.max(0, Math.floor((ends.get(period)! - now) / SECOND_MS));
}
