import { useCallback, useInsertionEffect, useRef } from 'react';

/** Stays the same function, and always does what the newest one would do. */
export function useStableCallback<Arguments extends unknown[]>(
  callback: (...values: Arguments) => void,
) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  return useCallback((...values: Arguments) => latest.current(...values), []);
}
