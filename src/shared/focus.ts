import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { keys } from '@/platform/keys';

/** Properties of a view that takes the focus while it is open, and gives it back. */
export function useBorrowedFocus(isOpen: boolean) {
  const ref = useRef<View>(null);
  useEffect(() => (isOpen ? keys.borrowFocus(ref.current) : undefined), [isOpen]);
  return { ref, tabIndex: -1 as const };
}

interface FocusWithinOptions {
  onEnter?: () => void;
  onLeave: () => void;
}

/**
 * Properties of a view and of the text field in it. In browsers a press on something beside the field
 * takes the focus from it: within the view that is no leaving.
 */
export function useFocusWithin({ onEnter, onLeave }: FocusWithinOptions) {
  const leaving = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(leaving.current), []);
  return {
    onFocus() {
      clearTimeout(leaving.current);
      onEnter?.();
    },
    onBlur() {
      clearTimeout(leaving.current);
      leaving.current = setTimeout(onLeave);
    },
  };
}
