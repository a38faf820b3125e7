import { addCommands } from '../browser-device';
import { listeners } from '../listeners';
import type { AppState, AppStateName } from './types';

export type * from './types';

const { tell, subscribe } = listeners<AppStateName>();
let state: AppStateName = 'active';

function change(next: AppStateName) {
  if (next === state) return;
  state = next;
  tell(next);
}

addCommands({ background: () => change('background'), foreground: () => change('active') });

export const appState: AppState = { current: () => state, subscribe };
