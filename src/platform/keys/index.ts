import { Platform } from 'react-native';

import { createModals } from './createModals';
import type { Keys } from './types';

export type { KeyActions } from './types';

export const keys: Keys = {
  keyActions: () => ({}),
  focus() {},
  borrowFocus(view, isModal = false) {
    // An iPhone's screen reader knows modal views by itself (`accessibilityViewIsModal`).
    if (!view || !isModal || Platform.OS !== 'android') return () => {};
    return openModal(view as unknown as Element);
  },
};

/** What React Native tells of a view in its place. Its types don't know it yet. */
interface Element {
  parentElement: { children: Iterable<unknown> } | null;
  setNativeProps: (props: { importantForAccessibility: string }) => void;
}

const openModal = createModals<Element>((neighbour, isCovered) =>
  neighbour.setNativeProps({
    importantForAccessibility: isCovered ? 'no-hide-descendants' : 'auto',
  }),
);
