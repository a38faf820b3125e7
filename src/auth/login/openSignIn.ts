import { selectGuestCharge } from '@/backend/session/guestCharge';
import { setIsAuthenticationSkipped } from '@/core/authentication/authenticationSlice';
import type { AppDispatch, RootState } from '@/core/store';
import { showAlert } from '@/platform/alert';
import { translateKey } from '@/translations';

/**
 * For what signs in. Only with his own login can a guest end his charge: he is told to do that first. Of what he
 * owes he is reminded before he goes on. Tells whether he does.
 */
export const letGuestGo =
  (goOn: () => void) => (_dispatch: AppDispatch, getState: () => RootState) => {
    const charge = selectGuestCharge(getState());
    const title = translateKey('message:cannot-perform-auth-while-session-active.title');
    if (!charge) {
      goOn();
    } else if (charge.isUnpaid) {
      const read = { text: translateKey('message:ok'), onPress: goOn };
      showAlert(title, translateKey('session:start.unpaid-session-failure'), [read]);
    } else {
      showAlert(title, translateKey('message:cannot-perform-auth-while-session-active.message'));
    }
    return !charge || !!charge.isUnpaid;
  };

/** Leads whoever has gone on without signing in back to the sign-in. Tells whether it does. */
export const openSignIn = () => (dispatch: AppDispatch) =>
  dispatch(letGuestGo(() => void dispatch(setIsAuthenticationSkipped(false))));
