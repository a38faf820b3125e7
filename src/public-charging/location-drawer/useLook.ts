import { use, useEffect, useLayoutEffect } from 'react';
import { useWindowDimensions } from 'react-native';

import { DrawerSightContext } from '@/design_system/components';
import { useStableCallback } from '@/shared/useStableCallback';

/** Calls with both ends of what the driver may see of the drawer's content, whenever that may have changed. */
export function useLook(onLook: (top: number, bottom: number) => void, isExpanded: boolean) {
  const sight = use(DrawerSightContext);
  const { height } = useWindowDimensions();
  const look = useStableCallback(() => {
    const top = sight?.getTop() ?? 0;
    onLook(top, top + height);
  });
  useLayoutEffect(look);
  useEffect(() => sight?.subscribe(look), [sight, look]);
  useEffect(() => {
    if (!isExpanded) return;
    // Should a phone's list say nothing of its scrolling, this still finds out.
    const timer = setInterval(look, 1000);
    return () => clearInterval(timer);
  }, [isExpanded, look]);
}
