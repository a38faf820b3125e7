import { useLogin } from './useLogin';
import { useOnLeave } from './useOnLeave';

/** A login can take long: it ends when the driver leaves the screen, and lets him sign in elsewhere. */
export function useScreenLogin(refusedText?: string) {
  const login = useLogin(refusedText);
  const isFocused = useOnLeave(login.leave);
  return { ...login, isFocused };
}
