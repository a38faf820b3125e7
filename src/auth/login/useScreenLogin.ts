import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

import { useLogin } from './useLogin';

/** For the sign-ins of others, which can take long: they end when the driver leaves the screen. */
export function useScreenLogin() {
  const login = useLogin();
  const isFocused = useIsFocused();
  const stop = useEffectEvent(login.leave);
  useEffect(() => (isFocused ? () => stop() : undefined), [isFocused]);
  return { ...login, isFocused };
}
