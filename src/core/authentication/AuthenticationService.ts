import type { OAuth2Token } from '@/platform/backend-client';

import { mobileSDK } from '../backend-client';
import { waitingLinks } from '../navigation/waitingLinks';
import { applyOperatorSetup } from '../operator-setup/applyOperatorSetup';
import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { AuthStorage, StorageKeyEnum } from '../storage';
import type { AppDispatch, RootState } from '../store';
import { setIsAdHoc, setProvider } from './authenticationSlice';
import { forgetAnswers, forgetWrites, keptKeys, resetSlices } from './forgetUser';
import { endOfLogin } from './ofLogin';

export const AuthenticationService = {
  getAuthToken: AuthStorage.getAuthToken,
  getProvider: AuthStorage.getProvider,
  getIsAdHoc: AuthStorage.getIsAdHoc,

  /** Records a login. A guest's has no provider. */
  setAuthenticated(token: OAuth2Token, dispatch: AppDispatch, provider: string | null) {
    const wasGuest = AuthStorage.getIsAdHoc();
    if (AuthStorage.getAuthToken()) endLogin();

    mobileSDK.setToken(token);
    AuthStorage.setAuthToken(token);
    dispatch(setProvider(provider));
    if (provider) {
      AuthStorage.set(StorageKeyEnum.PROVIDER, provider);
      // The end of a guest's charging takes the token: it must not find a user's.
      AuthStorage.setIsAdHoc(false);
      AuthStorage.delete(StorageKeyEnum.GUEST_CHARGE);
      dispatch(setIsAdHoc(false));
    }
    // A guest's end leaves the app as it was. The next one must not find his cards, nor a driver his last charge.
    dispatch(forgetAnswers({ onlyIfUnused: !provider || !wasGuest }));
  },

  /**
   * Takes the app back to signed out, and forgets who was signed in. Whoever has to sign in again is still led
   * where he wanted.
   */
  resetAppState(dispatch: AppDispatch, { isToReturn = false } = {}) {
    if (!isToReturn) waitingLinks.forget();
    endLogin();
    AuthStorage.clearAllExcept(keptKeys);
    dispatch(resetSlices());
    dispatch(forgetAnswers());
    dispatch(forgetWrites());
    dispatch(decideCountryAnew());
  },

  /** Ends a guest's charging. The terms stay accepted, and his car may still be on the cable. */
  resetAdHocState(dispatch: AppDispatch) {
    endLogin();
    dispatch(setIsAdHoc(false));
    const { TERMS_ACCEPTED, CARS_ON_CABLE } = StorageKeyEnum;
    AuthStorage.clearAllExcept([...keptKeys, TERMS_ACCEPTED, CARS_ON_CABLE]);
    dispatch(decideCountryAnew());
  },
};

function endLogin() {
  try {
    mobileSDK.getBroadcastUpdates()?.leavePrivateChannel();
  } catch {
    // Signing out must not depend on the live connection.
  }
  mobileSDK.removeToken();
  endOfLogin();
}

/** Until now he has kept his country, whatever the operator has changed. */
const decideCountryAnew = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { data } = OperatorSetupEndpoints.endpoints.operatorSetup.select()(getState());
  if (data) dispatch(applyOperatorSetup(data));
};
