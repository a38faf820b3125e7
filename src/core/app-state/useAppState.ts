import { useEffect, useEffectEvent, useReducer } from 'react';

import { appState, type AppStateName } from '@/platform/app-state';

interface State {
  currentAppState: AppStateName;
  isAppStateBackToForeground: boolean;
  /** How often the driver has come back. He may go and come within one picture. */
  returns: number;
  /** None before the first change. */
  lastChange?: AppStateName;
}

const begin = (): State => ({
  currentAppState: appState.current(),
  isAppStateBackToForeground: false,
  returns: 0,
});

/** What has happened since the app was started. */
let sinceStart: State | undefined;

/** From the start on: who leaves the app while it loads comes back, too. */
export const watchReturns = () =>
  appState.subscribe((change) => {
    sinceStart = reduce(sinceStart ?? begin(), change);
  });

const readState = (): State => ({ ...begin(), ...sinceStart, isAppStateBackToForeground: false });

function reduce(state: State, change: AppStateName | 'seen'): State {
  if (change === 'seen') return { ...state, isAppStateBackToForeground: false };
  const wasAway = state.lastChange !== undefined && state.lastChange !== 'active';
  const isBack = change === 'active' && wasAway;
  return {
    currentAppState: change,
    isAppStateBackToForeground: isBack,
    returns: state.returns + Number(isBack),
    lastChange: change,
  };
}

/**
 * Whether somebody looks at the app. `isAppStateBackToForeground` holds for one render after each
 * return, so that an effect that waits for it runs once.
 */
export function useAppState() {
  const [{ currentAppState, isAppStateBackToForeground, returns }, change] = useReducer(
    reduce,
    undefined,
    readState,
  );
  useEffect(() => appState.subscribe(change), []);
  useEffect(() => {
    if (isAppStateBackToForeground) change('seen');
  }, [isAppStateBackToForeground]);

  return { currentAppState, isAppStateBackToForeground, returns };
}

/** For what may have changed while nobody looked at the app. */
export function useOnReturn(act: () => unknown) {
  const { isAppStateBackToForeground } = useAppState();
  const actNow = useEffectEvent(act);
  useEffect(() => {
    if (isAppStateBackToForeground) actNow();
  }, [isAppStateBackToForeground]);
}
