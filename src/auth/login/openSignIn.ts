import { selectGuestCharge } from '@/backend/session/guestCharge';
import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import type { AppDispatch, RootState } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { translateKey } from '@/translations';

/**
 * Tells a guest why he can't sign in yet, if he can't: only with his own login can he end his charge. What he still
 * owes he is only reminded of.
 */
export const keepGuestCharging = () => (_dispatch: AppDispatch, getState: () => RootState) => {
  const charge = selectGuestCharge(getState());
  if (!charge) return false;
  showAlert(
    translateKey('message:cannot-perform-auth-while-session-active.title'),
    charge.isUnpaid
      ? translateKey('session:start.unpaid-session-failure')
      : translateKey('message:cannot-perform-auth-while-session-active.message'),
  );
  return !charge.isUnpaid;
};

/** Leads whoever has gone on without signing in back to the sign-in. Tells whether it does. */
export const openSignIn = () => (dispatch: AppDispatch) => {
  if (dispatch(keepGuestCharging())) return false;
  dispatch(setIsAuthenticationSkipped(false));
  return true;
};
