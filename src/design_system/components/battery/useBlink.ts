import { useEffect, useState } from 'react';

/** Length of a blink and of a step of endless charging, in milliseconds. */
export const BLINK_TIMEOUT = 600;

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
