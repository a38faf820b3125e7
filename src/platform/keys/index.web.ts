import type { KeyboardEvent } from 'react';

import type { Keys } from './types';

export type { KeyActions } from './types';

export const keys: Keys = {
  keyActions: (actions) => ({
    onKeyDown(event: KeyboardEvent) {
      const act = actions[event.key];
      if (!act) return;
      event.preventDefault();
      act();
    },
  }),
  focus: (view) => (view as HTMLElement | null)?.focus({ preventScroll: true }),
};
