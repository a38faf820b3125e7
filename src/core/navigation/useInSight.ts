import { NavigationContext } from '@react-navigation/native';
import { useCallback, useContext, useEffect, useEffectEvent } from 'react';

/** Gives what tells whether the driver sees this screen. Unlike `useIsFocused` it draws nothing anew. */
export function useInSight() {
  const screen = useContext(NavigationContext);
  return useCallback(() => screen?.isFocused() ?? true, [screen]);
}

/** Acts whenever the driver comes to this screen. */
export function useOnSight(act: () => void) {
  const screen = useContext(NavigationContext);
  const actNow = useEffectEvent(act);
  useEffect(() => screen?.addListener('focus', () => actNow()), [screen]);
}
