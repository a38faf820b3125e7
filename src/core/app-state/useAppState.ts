import { useEffect, useEffectEvent, useReducer } from 'react';

import { appState, type AppStateName } from '@/platform/app-state';

interface State {
  currentAppState: AppStateName;
  isAppStateBackToForeground: boolean;
  /** None before the first change. */
  lastChange?: AppStateName;
}

const readState = (): State => ({
  currentAppState: appState.current(),
  isAppStateBackToForeground: false,
});

function reduce(state: State, change: AppStateName | 'seen'): State {
  if (change === 'seen') return { ...state, isAppStateBackToForeground: false };
  const wasAway = state.lastChange !== undefined && state.lastChange !== 'active';
  return {
    currentAppState: change,
    isAppStateBackToForeground: change === 'active' && wasAway,
    lastChange: change,
  };
}

/**
 * Whether somebody looks at the app. `isAppStateBackToForeground` holds for one render after each
 * return, so that an effect that waits for it runs once.
 */
export function useAppState() {
  const [{ currentAppState, isAppStateBackToForeground }, change] = useReducer(
    reduce,
    undefined,
    readState,
  );
  useEffect(() => appState.subscribe(change), []);
  useEffect(() => {
    if (isAppStateBackToForeground) change('seen');
  }, [isAppStateBackToForeground]);

  return { currentAppState, isAppStateBackToForeground };
}

/** For what may have changed while nobody looked at the app. */
export function useOnReturn(act: () => unknown) {
  const { isAppStateBackToForeground } = useAppState();
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (isAppStateBackToForeground) actNow();
  }, [isAppStateBackToForeground]);
}
