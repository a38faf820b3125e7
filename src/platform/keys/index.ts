import { Platform } from 'react-native';

import type { Keys } from './types';

export type { KeyActions } from './types';

export const keys: Keys = {
  keyActions: () => ({}),
  focus() {},
  borrowFocus(view, isModal = false) {
    // An iPhone's screen reader knows modal views by itself (`accessibilityViewIsModal`).
    if (!isModal || Platform.OS !== 'android') return () => {};
    const element = view as unknown as Element | null;
    const neighbours = [...(element?.parentElement?.children ?? [])].filter(
      (neighbour) => neighbour !== element,
    );
    neighbours.forEach((neighbour) => cover(neighbour, 1));
    return () => neighbours.forEach((neighbour) => cover(neighbour, -1));
  },
};

/** What React Native tells of a view in its place. Its types don't know it yet. */
interface Element {
  parentElement: { children: Iterable<Element> } | null;
  setNativeProps: (props: { importantForAccessibility: string }) => void;
}

/** One modal view can come over another, and outlast it. */
const timesCovered = new WeakMap<Element, number>();

function cover(element: Element, change: 1 | -1) {
  const times = (timesCovered.get(element) ?? 0) + change;
  timesCovered.set(element, times);
  element.setNativeProps({ importantForAccessibility: times ? 'no-hide-descendants' : 'auto' });
}
