import { useEffect, useEffectEvent, useRef } from 'react';
import type { View } from 'react-native';

import { takeBackButton } from '@/platform/back-button';
import { keys } from '@/platform/keys';

/** Properties of a menu that takes the focus and the back button while it is open, and gives them back. */
export function useOpenMenu(isOpen: boolean, close: () => void) {
  const ref = useRef<View>(null);
  useEffect(() => (isOpen ? keys.borrowFocus(ref.current) : undefined), [isOpen]);
  const goBack = useEffectEvent(close);
  useEffect(() => (isOpen ? takeBackButton(() => goBack()) : undefined), [isOpen]);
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
