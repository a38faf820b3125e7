import { createContext, useMemo, useRef } from 'react';
import type { View } from 'react-native';

interface DrawerSight {
  /** Where in the window the driver begins to see the drawer's content, however far it was scrolled. */
  getTop: () => number;
  /** Hears of each scrolling. */
  subscribe: (look: () => void) => () => void;
}

/** For what stands in a drawer and is drawn only where the driver sees it. */
export const DrawerSightContext = createContext<DrawerSight | null>(null);

export function useDrawerSight() {
  /** For a view at the upper edge of what is scrolled. */
  const edgeRef = useRef<View>(null);
  const { sight, onScroll } = useMemo(() => {
    const looks = new Set<() => void>();
    const subscribe = (look: () => void) => {
      looks.add(look);
      return () => void looks.delete(look);
    };
    const getTop = () => edgeRef.current?.getBoundingClientRect().top ?? 0;
    return { sight: { getTop, subscribe }, onScroll: () => looks.forEach((look) => look()) };
  }, []);
  return { edgeRef, sight, onScroll };
}
