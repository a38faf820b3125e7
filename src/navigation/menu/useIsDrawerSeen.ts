import { useDrawerStatus } from '@react-navigation/drawer';
import { useEffect, useState } from 'react';

/** By then a closed drawer has left the screen. */
const LEAVING_TIME = 500;

/** Whether any of the drawer can be seen, also while it closes. */
export function useIsDrawerSeen() {
  const isOpen = useDrawerStatus() === 'open';
  const [isSeen, setIsSeen] = useState(isOpen);
  if (isOpen && !isSeen) setIsSeen(true);

  useEffect(() => {
    if (isOpen) return undefined;
    const timer = setTimeout(() => setIsSeen(false), LEAVING_TIME);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isSeen;
}
