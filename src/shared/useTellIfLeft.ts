import {
  NavigationContainerRefContext,
  NavigationRouteContext,
  type Route as AnyRoute,
} from '@react-navigation/native';
import { useContext } from 'react';
import { useStore } from 'react-redux';

import { selectHasUser } from '@/core/authentication/authenticationSlice';
import { useAppSelector, type RootState } from '@/core/store';
import { useToast } from '@/design_system/components';
import { isLoginOver } from '@/platform/backend-client';

import { getFailureMessage } from './forms/getFailureMessage';

type Route = Pick<AnyRoute<string>, 'name' | 'params'>;

/**
 * What has become of a write shows on its screen. Whoever has left that meanwhile hears of a failure by a
 * toast. Where several screens share the write, `isShownOn` knows the one that shows it.
 */
export function useTellIfLeft(isShownOn?: (current: Route) => boolean) {
  const { showErrorToast } = useToast();
  const { getState } = useStore<RootState>();
  const hadUser = useAppSelector(selectHasUser);
  const navigation = useContext(NavigationContainerRefContext);
  const own = useContext(NavigationRouteContext);

  /** Returns whether the driver was told: then his screen has nothing left to say. */
  return (failure: unknown, text = getFailureMessage(failure)) => {
    const current = navigation?.getCurrentRoute();
    // Who was signed out is told that, and no more.
    const isSignedOut = isLoginOver(failure) || (hadUser && !selectHasUser(getState()));
    if (!failure || !text || !current || isSignedOut) return false;
    if (isShownOn ? isShownOn(current) : current.key === own?.key) return false;
    showErrorToast(text);
    return true;
  };
}
