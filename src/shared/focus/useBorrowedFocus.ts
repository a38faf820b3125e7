import { useEffect, useRef } from 'react';
import type { View } from 'react-native';

import { keys } from '@/platform/keys';

/** Properties of a view that takes the focus while it is open, and gives it back. */
export function useBorrowedFocus(isOpen: boolean) {
  const ref = useRef<View>(null);
  useEffect(() => (isOpen ? keys.borrowFocus(ref.current) : undefined), [isOpen]);
  return { ref, tabIndex: -1 as const };
}
