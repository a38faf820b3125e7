import type { OAuth2Token } from '@/platform/backend-client';

import { mobileSDK } from '../backend-client';
import { applyOperatorSetup } from '../operator-setup/applyOperatorSetup';
import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { AuthStorage, StorageKeyEnum } from '../storage';
import type { AppDispatch, RootState } from '../store';
import { setIsAdHoc, setProvider } from './authenticationSlice';
import { forgetAnswers, forgetWrites, keptKeys, resetSlices } from './forgetUser';

export const AuthenticationService = {
  getAuthToken: AuthStorage.getAuthToken,
  getProvider: AuthStorage.getProvider,
  getIsAdHoc: AuthStorage.getIsAdHoc,

  /** Records a login. A guest's has no provider. */
  setAuthenticated(token: OAuth2Token, dispatch: AppDispatch, provider: string | null) {
    mobileSDK.setToken(token);
    AuthStorage.setAuthToken(token);
    dispatch(setProvider(provider));
    // A guest's end leaves the app as it was. The next one must not find his cards.
    dispatch(forgetAnswers({ onlyIfUnused: true }));
    if (!provider) return;

    AuthStorage.set(StorageKeyEnum.PROVIDER, provider);
    // The end of a guest's charging takes the token: it must not find a user's.
    AuthStorage.setIsAdHoc(false);
    dispatch(setIsAdHoc(false));
  },

  /** Takes the app back to signed out, and forgets who was signed in. */
  resetAppState(dispatch: AppDispatch) {
    endLogin();
    AuthStorage.clearAllExcept(keptKeys);
    dispatch(resetSlices());
    dispatch(forgetAnswers());
    dispatch(forgetWrites());
    dispatch(decideCountryAnew());
  },

  /** Ends a guest's charging. The terms stay accepted. */
  resetAdHocState(dispatch: AppDispatch) {
    endLogin();
    dispatch(setIsAdHoc(false));
    AuthStorage.clearAllExcept([...keptKeys, StorageKeyEnum.TERMS_ACCEPTED]);
  },
};

function endLogin() {
  try {
    mobileSDK.getBroadcastUpdates()?.leavePrivateChannel();
  } catch {
    // Signing out must not depend on the live connection.
  }
  mobileSDK.removeToken();
}

/** A signed-in driver keeps his country until now, whatever the operator has changed. */
const decideCountryAnew = () => (dispatch: AppDispatch, getState: () => RootState) => {
  const { data } = OperatorSetupEndpoints.endpoints.operatorSetup.select()(getState());
  if (data) dispatch(applyOperatorSetup(data));
};
