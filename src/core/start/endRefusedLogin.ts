import { selectProfile } from '@/backend/profile/ProfileEndpoints';
import { selectGuestCharge } from '@/backend/session/guestCharge';
import { showAlert } from '@/platform/alert';
import { translateKey } from '@/translations';

import { AuthenticationService } from '../authentication/AuthenticationService';
import {
  selectIsAuthenticated,
  setIsAuthenticationSkipped,
} from '../authentication/authenticationSlice';
import { waitingLinks } from '../navigation/waitingLinks';
import type { AppDispatch, RootState } from '../store';
import { setUserUnAuth } from '../store/globalErrors';

/** The backend knows the user's login no more: he is signed out, and reads why. */
export const endRefusedLogin =
  (message?: string) => (dispatch: AppDispatch, getState: () => RootState) => {
    const state = getState();
    const charge = selectGuestCharge(state);
    const isGuestCharging = !selectIsAuthenticated(state) && !!charge && !charge.isUnpaid;
    if (!isGuestCharging) {
      waitingLinks.waitAgain(selectIsAuthenticated(state) ? selectProfile(state)?.id : undefined);
      AuthenticationService.resetAppState(dispatch, { isToReturn: true });
      // A guest who owes has no account to sign in to again, either.
      const reason = message ?? (charge && translateKey('payment-failure-notice:payment-failed'));
      dispatch(setUserUnAuth({ message: reason }));
      return;
    }
    // He has no account to sign in to again: he stays in the app.
    dispatch(setIsAuthenticationSkipped(true));
    AuthenticationService.resetAdHocState(dispatch);
    showAlert(
      translateKey('session:running.fetch-session-failure'),
      translateKey('session:running.end-at-charger'),
    );
  };
