import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import type { AppDispatch } from '@/core/store';

/** Leads whoever has gone on without signing in back to the sign-in. Tells whether it does. */
export const openSignIn = () => (dispatch: AppDispatch) => {
  dispatch(setIsAuthenticationSkipped(false));
  return true;
};
