import type { KeyboardEvent } from 'react';

import type { Keys } from './types';

export type { KeyActions } from './types';

export const keys: Keys = {
  keyActions: (actions) => ({
    // Text fields keep their keys from the views around them: they are caught on the way in.
    onKeyDownCapture(event: KeyboardEvent) {
      const act = actions[event.key];
      if (!act || event.nativeEvent.isComposing) return;
      event.preventDefault();
      act();
    },
  }),
  focus: (view) => (view as HTMLElement | null)?.focus({ preventScroll: true }),
};
