import { useCallback, useEffect, useRef } from 'react';

/** Runs once no further call has come for a while, with what the last call was given. */
export function useDebouncedCallback<Arguments extends unknown[]>(
  callback: (...values: Arguments) => void,
  milliseconds: number,
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(callback);
  useEffect(() => {
    latest.current = callback;
  });
  useEffect(() => () => clearTimeout(timer.current), []);

  return useCallback(
    (...values: Arguments) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(...values), milliseconds);
    },
    [milliseconds],
  );
}
