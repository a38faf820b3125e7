import { AppState, type AppStateStatus } from 'react-native';

import type { AppState as PlatformAppState, AppStateName } from './types';

export type * from './types';

/** The system has further names for an app that nobody looks at. */
const toName = (status: AppStateStatus): AppStateName =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appState: PlatformAppState = {
  current: () => toName(AppState.currentState),
  subscribe(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(toName(status)));
    return () => subscription.remove();
  },
};
