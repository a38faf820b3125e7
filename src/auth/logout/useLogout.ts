/*
 * Signs the user out and then reads again what the sign-in screens need. handleLogout runs the
 * logout mutation and hands it providerServiceLogout, which holds the calls to the provider and
 * the backend. A failure can come from either half, and the token that is or isn't left tells
 * which.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';

import { afresh } from '@/core/api';
import { AuthenticationService } from '@/core/authentication/AuthenticationService';
import { selectProvider } from '@/core/authentication/authenticationSlice';
import { GoogleAuthenticationService } from '@/core/authentication/GoogleAuthenticationService';
import { mobileSDK } from '@/core/backend-client';
import { Logger } from '@/core/Logger';
import { OperatorSetupEndpoints } from '@/core/operator-setup/OperatorSetupEndpoints';
import { OperatorStorage } from '@/core/operator-setup/OperatorStorage';
import { SettingsEndpoints } from '@/core/settings/SettingsEndpoints';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { checkForUpgrade } from '@/core/upgrade/useUpgrade';
import { useToast } from '@/design_system/components';
import { LoginTypeEnum } from '@/platform/backend-client';

import { useLoginType } from '../login/useLoginType';
import { LOGOUT, useLogoutMutation } from '../sign-in/AuthEndpoints';

const { operatorSetup } = OperatorSetupEndpoints.endpoints;
const { getSettings } = SettingsEndpoints.endpoints;

/** The one way in which users sign out. */
export function useLogout() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { showErrorToast } = useToast();
  const provider = useAppSelector(selectProvider);
  const { refetch } = useLoginType();
  // The fixed key lets other components that use the mutation with LOGOUT share its state.
  const [logout] = useLogoutMutation({ fixedCacheKey: LOGOUT });
  // Kept apart from the state of the mutation, which would be done before the reads that follow
  // it.
  const [isLogoutInProgress, setIsLogoutInProgress] = useState(false);

  const providerServiceLogout = async () => {
    // The order matters: each step can throw and keeps the next from running. With the backend
    // last, settings that can't be read or a failing Google logout leave the session there
    // untouched.
    await refetch().unwrap();
    if (provider === LoginTypeEnum.Google) await GoogleAuthenticationService().logout();
    await mobileSDK.registration().createLogout();
  };

  /** Never fails. */
  const handleLogout = async () => {
    setIsLogoutInProgress(true);
    try {
      await logout({ providerServiceLogout }).unwrap();
      // What the sign-in screens show.
      const country = OperatorStorage.getOperatorCountry() ?? undefined;
      await dispatch(getSettings.initiate(country, afresh)).unwrap();
      await dispatch(operatorSetup.initiate(undefined, afresh)).unwrap();
      await dispatch(checkForUpgrade());
    } catch (failure) {
      // A token that is still there means that the logout itself failed, and the driver has to
      // know. Without one he is signed out and only a later read failed, which is logged.
      const isSignedIn = AuthenticationService.getAuthToken() !== null;
      if (isSignedIn) showErrorToast(t('logout:error'));
      else Logger.error(failure);
    } finally {
      // Reached on success and on failure, so the button stays busy through the reads and is freed
      // in the end.
      setIsLogoutInProgress(false);
    }
  };

  return { isLogoutInProgress, handleLogout };
}
