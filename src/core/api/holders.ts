import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext } from 'react';
import { useDispatch } from 'react-redux';

/** As the cache gives it to whoever asks. */
interface Held {
  queryCacheKey: string;
  isSubscribed: () => boolean;
  refetch: () => unknown;
}

interface Screen {
  isFocused: () => boolean;
  addListener: (event: 'focus', listener: () => void) => () => void;
}

const holders = new Map<Held, Screen>();

/** Answers that may have changed unheard, and the request that had them. They are read when they are next shown. */
export const outdated = new Map<string, string | undefined>();

const isHeld = (result: unknown): result is Held =>
  result instanceof Promise && 'queryCacheKey' in result && 'isSubscribed' in result;

/**
 * The `useDispatch` of the cache's hooks. The cache knows only that somebody holds an answer, but screens
 * stay while others lie over them, and some answers are held for the whole run.
 */
export function useHolderDispatch() {
  const dispatch = useDispatch();
  const screen = useContext(NavigationContext) as Screen | undefined;
  return useCallback(
    (action: never) => {
      const result: unknown = dispatch(action);
      if (screen && isHeld(result)) {
        holders.set(result, screen);
        if (outdated.delete(result.queryCacheKey)) result.refetch();
      }
      return result;
    },
    [dispatch, screen],
  );
}

/** The screens that hold the answer, on show or not. */
export function screensWith(queryCacheKey: string) {
  const screens = new Set<Screen>();
  for (const [held, screen] of holders) {
    if (!held.isSubscribed()) holders.delete(held);
    else if (held.queryCacheKey === queryCacheKey) screens.add(screen);
  }
  return [...screens];
}
