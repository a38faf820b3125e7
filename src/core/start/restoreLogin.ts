import { device } from '@/platform/device';
import { DEFAULT_LANGUAGE } from '@/translations';

import { AuthenticationService } from '../authentication/AuthenticationService';
import {
  setIsAdHoc,
  setIsAlreadyAuthenticated,
  setIsAuthenticated,
  setProvider,
} from '../authentication/authenticationSlice';
import { mobileSDK } from '../backend-client';
import { backendConfiguration } from '../configuration';
import { toServerLanguage } from '../language/parseAppLanguage';
import { UserStorage } from '../storage';
import type { AppDispatch } from '../store';

/** Signs the stored user in and tells the backend client what it sends with every request. */
export async function restoreLogin(dispatch: AppDispatch) {
  const token = AuthenticationService.getAuthToken();
  const isAdHoc = AuthenticationService.getIsAdHoc();

  if (token && !isAdHoc) {
    dispatch(setIsAuthenticated(true));
    dispatch(setIsAlreadyAuthenticated(true));
    dispatch(setProvider(AuthenticationService.getProvider()));
  }
  // Phones can lose the token. Without one, a guest's reads would fail at every start.
  if (token && isAdHoc) dispatch(setIsAdHoc(true));

  mobileSDK.setToken(token);
  mobileSDK.setLanguage(toServerLanguage(UserStorage.getUserLanguage() || DEFAULT_LANGUAGE));
  mobileSDK.setInternalAppVersion(backendConfiguration.internalAppVersion);
  mobileSDK.setPlatform(device.platform);
  mobileSDK.setDeviceId(await device.uniqueId());
}
