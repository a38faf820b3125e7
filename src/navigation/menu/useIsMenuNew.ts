import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';

import { DOUBLE_PRESS } from '@/design_system/components/pressable';

/** True while the press that has opened the menu may have a second one after it. */
export function useIsMenuNew() {
  const isOpen = useDrawerStatus() === 'open';
  const [isSettled, setIsSettled] = useState(false);
  useEffect(() => {
    if (!isOpen) return undefined;
    const timer = setTimeout(() => setIsSettled(true), DOUBLE_PRESS);
    return () => {
      clearTimeout(timer);
      setIsSettled(false);
    };
  }, [isOpen]);
  return isOpen && !isSettled;
}
