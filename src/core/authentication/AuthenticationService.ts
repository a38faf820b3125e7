import { resetMapFilters, resetPinLocations } from '@/backend/map/mapSlice';
import { setActiveSessionEvseErrorCode } from '@/backend/session/sessionSlice';
import { setTermsAccepted } from '@/backend/terms/termsSlice';
import { resetPostSignUpFlow } from '@/backend/user-setup/userSetupSlice';
import type { OAuth2Token } from '@/platform/backend-client';

import { mobileSDK } from '../backend-client';
import { applyOperatorSetup } from '../operator-setup/applyOperatorSetup';
import { OperatorSetupEndpoints } from '../operator-setup/OperatorSetupEndpoints';
import { AuthStorage, DEV_SERVER_KEYS, StorageKeyEnum } from '../storage';
import type { AppDispatch, RootState } from '../store';
import { resetUserUnAuth } from '../store/globalErrors';
import {
  setIsAdHoc,
  setIsAlreadyAuthenticated,
  setIsAuthenticated,
  setIsAuthenticationSkipped,
  setProvider,
} from './authenticationSlice';
import { dropUserAnswers } from './dropUserAnswers';

/** What belongs to the phone and not to its user. */
const KEPT_KEYS = [
  StorageKeyEnum.OPERATOR_COUNTRY,
  StorageKeyEnum.USER_LOCALE,
  StorageKeyEnum.PUSH_NOTIFICATIONS_PERMISSION_STATUS,
  ...DEV_SERVER_KEYS,
];

export const AuthenticationService = {
  getAuthToken: AuthStorage.getAuthToken,
  getProvider: AuthStorage.getProvider,
  getIsAdHoc: AuthStorage.getIsAdHoc,

  /** Records a login. A guest's has no provider. */
  setAuthenticated(token: OAuth2Token, dispatch: AppDispatch, provider: string | null) {
    mobileSDK.setToken(token);
    AuthStorage.setAuthToken(token);
    // Otherwise the end of this login would go unnoticed, a guest's as well.
    dispatch(resetUserUnAuth());
    dispatch(setProvider(provider));
    if (!provider) return;

    AuthStorage.set(StorageKeyEnum.PROVIDER, provider);
    // The end of a guest's charging takes the token: it must not find a user's.
    AuthStorage.setIsAdHoc(false);
    dispatch(setIsAdHoc(false));
  },

  /** Takes the app back to signed out. */
  resetAppState(dispatch: AppDispatch) {
    endLogin();
    dispatch(resetMapFilters());
    dispatch(resetPinLocations());
    dispatch(setProvider(null));
    dispatch(setIsAuthenticated(false));
    dispatch(setTermsAccepted(false));
    dispatch(setIsAuthenticationSkipped(false));
    dispatch(setIsAlreadyAuthenticated(false));
    dispatch(resetPostSignUpFlow());
    dispatch(setActiveSessionEvseErrorCode(undefined));
    dispatch(dropUserAnswers());
    AuthStorage.clearAllExcept(KEPT_KEYS);
    dispatch(decideCountryAnew());
  },

  /** Ends a guest's charging. The terms stay accepted. */
  resetAdHocState(dispatch: AppDispatch) {
    endLogin();
    dispatch(setIsAdHoc(false));
    AuthStorage.clearAllExcept([...KEPT_KEYS, StorageKeyEnum.TERMS_ACCEPTED]);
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
