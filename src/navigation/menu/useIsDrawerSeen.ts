import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useReducer } from 'react';

/** By then a closed drawer has left the screen. */
const LEAVING_TIME = 500;

/** Whether any of the drawer can be seen, also while it closes. */
export function useIsDrawerSeen() {
  const isOpen = useDrawerStatus() === 'open';
  const [wasOpen, remember] = useReducer((_: boolean, next: boolean) => next, isOpen);

  useEffect(() => {
    if (isOpen) return remember(true);
    const timer = setTimeout(() => remember(false), LEAVING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isOpen || wasOpen;
}
