import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Calls back when the driver leaves the screen. Tells whether he is there. */
export function useOnLeave(onLeave: () => void) {
  const isFocused = useIsFocused();
  const tell = useEffectEvent(onLeave);
  useEffect(() => (isFocused ? () => tell() : undefined), [isFocused]);
  return isFocused;
}
