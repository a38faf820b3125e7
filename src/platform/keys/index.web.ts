import type { KeyboardEvent } from 'react';

import { createModals } from './createModals';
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
  borrowFocus(view, isModal = false) {
    if (typeof document === 'undefined' || !view) return () => {};
    const element = view as unknown as HTMLElement;
    const lender = document.activeElement as HTMLElement | null;
    const close = isModal ? openModal(element) : undefined;
    element.focus({ preventScroll: true });

    return () => {
      close?.();
      // The lender may have been covered: the observer below gives it back first.
      queueMicrotask(() => {
        const { activeElement } = document;
        // Who has moved the focus elsewhere since keeps it there.
        if (activeElement === document.body || element.contains(activeElement)) {
          lender?.focus({ preventScroll: true });
        }
      });
    };
  },
};

const isHidden = ({ ariaHidden }: HTMLElement) => ariaHidden === 'true';

const openModal = createModals<HTMLElement>((neighbour, isCovered) => {
  neighbour.inert = isCovered || isHidden(neighbour);
});

// Navigators hide the screens that they cover from screen readers, but not from keys.
if (typeof MutationObserver !== 'undefined') {
  new MutationObserver((changes) =>
    changes.forEach(({ target }) => {
      const element = target as HTMLElement;
      element.inert = isHidden(element);
    }),
  ).observe(document, { subtree: true, attributeFilter: ['aria-hidden'] });
}
