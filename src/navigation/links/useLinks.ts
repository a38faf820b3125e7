import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { letGuestGo } from '@/auth/login/openSignIn';
import { selectIsLoggingOut } from '@/auth/sign-in/AuthEndpoints';
import { isSameId } from '@/backend/isSameId';
import { selectProfile } from '@/backend/profile';
import {
  selectIsAuthenticated,
  setIsAuthenticationSkipped,
} from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { endWish } from '@/core/navigation/useWish';
import { waitingLinks } from '@/core/navigation/waitingLinks';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, useAppSelector, type RootState } from '@/core/store';

import { useClearTheWay } from '../useClearTheWay';
import { linkingConfiguration } from './linkingConfiguration';
import { useFollowing } from './watchLinks';

const { getAction } = linkingConfiguration;

/** There a guest is only asked to sign in. If he does, he is led there again. */
const FOR_DRIVERS = new Set<unknown>([ScreenName.RedeemVoucher, ScreenName.AcceptPartnerInvite]);

/** For what drivers and guests see. Whoever has to sign in where a link has led him is led there once more. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const container = useContext(NavigationContainerRefContext);
  const clearTheWay = useClearTheWay();
  const hasLedDriver = useRef(false);
  const shown = useRef<string>(undefined);
  const isSignedIn = () => selectIsAuthenticated(getState());

  /** Gives the name of its screen. */
  const open = (link: string) => {
    const action = getAction(link, 'main', isSignedIn());
    if (!action) return undefined;
    const screen = nameScreen((action as { payload?: { name: string } }).payload);
    // Where he is already, he goes on waiting for what he has asked for.
    if (screen !== nameScreen(container?.getCurrentRoute())) endWish();
    clearTheWay();
    navigation.dispatch(action);
    // A guest may follow one and sign in later.
    hasLedDriver.current = isSignedIn();
    return screen;
  };

  const followMain = () => {
    const { main: link, ownerId, isSeen, followedAt } = waitingLinks.get();
    if (!link || followedAt || (isSeen && !isSignedIn())) return;

    const userId = selectProfile(getState())?.id;
    const isOthers = isSignedIn() && ownerId !== undefined && !isSameId(ownerId, userId);
    const screen = isOthers ? undefined : open(link);
    if (!screen) return waitingLinks.forget();
    const isSeenByGuest = !isSignedIn() && FOR_DRIVERS.has(screen);
    const followedNow = isSeenByGuest ? undefined : Date.now();
    waitingLinks.change({ isSeen: isSeenByGuest, followedAt: followedNow });
  };

  const followSignIn = () => {
    const { authentication: link } = waitingLinks.get();
    if (!link) return;
    const end = () => waitingLinks.change({ authentication: undefined });
    const goOn = () => {
      // A new password is chosen before the app.
      if (!getAction(link, 'main')) return dispatch(setIsAuthenticationSkipped(false));
      end();
      return open(link);
    };
    if (isSignedIn() || !dispatch(letGuestGo(goOn))) end();
  };

  const arrive = useEffectEvent(() => {
    // Who has seen it and goes on without signing in doesn't want it.
    if (waitingLinks.get().isSeen && !isSignedIn()) waitingLinks.forget();
  });
  const look = useEffectEvent(() => {
    const name = nameScreen(container?.getCurrentRoute());
    // A guest signs in there as well.
    if (name === ScreenName.PendingLoginLink) return;
    // A new navigator tells of its first screen when it has followed the link already.
    const hasLeft = FOR_DRIVERS.has(shown.current) && !FOR_DRIVERS.has(name);
    shown.current = name;
    if (isSignedIn() && waitingLinks.get().isSeen) followMain();
    // It has brought what it could.
    else if (hasLeft) waitingLinks.forget();
  });
  useEffect(() => {
    arrive();
    return container?.addListener('state', () => look());
  }, [container]);

  const isLoggingOut = useAppSelector(selectIsLoggingOut);
  // Once he is logged out, the sign-in follows what signs in. Where that fails, he stays who he is.
  useFollowing(() => {
    followMain();
    followSignIn();
  }, !isLoggingOut);

  return { hasLedDriver };
}

/** A navigator is there before the screen that it was opened for. */
function nameScreen(route?: { name: string; params?: object }): string | undefined {
  const { screen, params } = (route?.params ?? {}) as { screen?: string; params?: object };
  return screen ? nameScreen({ name: screen, params }) : route?.name;
}
