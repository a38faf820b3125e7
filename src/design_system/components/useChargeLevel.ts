import { useEffect, useState } from 'react';

import { useReducedMotion } from '@/platform/motion';

const FIFTHS = 5;

/**
 * How many fifths of a battery are filled, and which one blinks. While the charge isn't known the
 * level goes round and round, also where the phone asks for less motion: nothing else tells that the
 * car is charging.
 */
export function useChargeLevel(charge?: number, isCharging = true) {
  const [level, setLevel] = useState(0);
  const isStill = useReducedMotion();
  const knownLevel = charge === undefined ? undefined : Math.floor((FIFTHS * charge) / 100);
  if (knownLevel !== undefined && knownLevel !== level) setLevel(knownLevel);

  const isKnown = knownLevel !== undefined;
  useEffect(() => {
    if (isKnown || !isCharging) return;
    const timer = setTimeout(() => setLevel((level + 1) % (FIFTHS + 1)), BLINK_TIMEOUT);
    return () => clearTimeout(timer);
  }, [isKnown, isCharging, level]);

  return { level, blinking: isKnown && !isStill ? level + 1 : undefined };
}

/** Length of a blink and of a step of endless charging, in milliseconds. */
const BLINK_TIMEOUT = 600;

/** Whether the next fifth of a battery is lit just now. */
export const useBlink = (isBlinking: boolean) => {
  const [lit, setLit] = useState(false);
  useEffect(() => {
    if (!isBlinking) return;
    const timer = setInterval(() => setLit((wasLit) => !wasLit), BLINK_TIMEOUT);
    return () => {
      clearInterval(timer);
      setLit(false);
    };
  }, [isBlinking]);
  return isBlinking && lit;
};
