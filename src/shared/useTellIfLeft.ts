import { NavigationContainerRefContext, NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';
import { useStore } from 'react-redux';

import { selectHasUser } from '@/core/authentication/authenticationSlice';
import type { ScreenName } from '@/core/ScreenName';
import { useAppSelector, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import { isLoginOver } from '@/platform/backend-client';

import { getFailureMessage } from './forms/getFailureMessage';

/**
 * What has become of a write shows on its screen. Whoever has left that meanwhile hears of a failure by a
 * toast. Where several screens share the write, `shownOn` names the one that shows it.
 */
export function useTellIfLeft(shownOn?: ScreenName) {
  const { showErrorToast } = useToast();
  const { getState } = useStore<RootState>();
  const hadUser = useAppSelector(selectHasUser);
  const navigation = useContext(NavigationContainerRefContext);
  const own = useContext(NavigationRouteContext);

  /** Returns whether the driver was told: then his screen has nothing left to say. */
  return (failure: unknown, text = getFailureMessage(failure)) => {
    const current = navigation?.getCurrentRoute();
    const hasLeft = shownOn ? current?.name !== shownOn : current?.key !== own?.key;
    // Who was signed out is told that, and no more.
    const isSignedOut = isLoginOver(failure) || (hadUser && !selectHasUser(getState()));
    if (!failure || !text || !current || !hasLeft || isSignedOut) return false;
    showErrorToast(text);
    return true;
  };
}
