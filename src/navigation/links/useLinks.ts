import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { keepGuestCharging, openSignIn } from '@/auth/login/openSignIn';
import { isSameId } from '@/backend/isSameId';
import { selectProfile } from '@/backend/profile';
import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { endWish } from '@/core/navigation/useWish';
import { waitingLinks } from '@/core/navigation/waitingLinks';
import { ScreenName } from '@/core/ScreenName';
import { useAppDispatch, type RootState } from '@/core/store';
import { selectErrorsState } from '@/core/store/globalErrors';
import type { Identifier } from '@/platform/backend-client';

import { useClearTheWay } from '../useClearTheWay';
import { linkingConfiguration } from './linkingConfiguration';
import { useFollowing } from './watchLinks';

const { getAction } = linkingConfiguration;

/** There a guest is only asked to sign in. If he does, he is led there again. */
const FOR_DRIVERS = new Set<unknown>([ScreenName.RedeemVoucher, ScreenName.AcceptPartnerInvite]);
/** Until then the first answers have come, and have told whether the login is over. */
const JUST_NOW_MS = 30_000;

/** The last link that was followed here. */
interface Followed {
  link: string;
  screen: string;
  at: number;
  ownerId?: Identifier;
}

/** For what drivers and guests see. */
export function useLinks() {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const container = useContext(NavigationContainerRefContext);
  const clearTheWay = useClearTheWay();
  const hasLedDriver = useRef(false);
  const isForDrivers = useRef(false);
  const followed = useRef<Followed>(undefined);

  const open = (link: string) => {
    const isSignedIn = selectIsAuthenticated(getState());
    const action = getAction(link, 'main', isSignedIn);
    if (!action) return undefined;
    endWish();
    clearTheWay();
    navigation.dispatch(action);
    // A guest may follow one and sign in later.
    hasLedDriver.current = isSignedIn;
    const { payload } = action as { payload?: { params?: { screen?: string } } };
    return payload?.params?.screen;
  };

  const followMain = () => {
    const { main: link, ownerId, isSeen } = waitingLinks.get();
    const state = getState();
    const isSignedIn = selectIsAuthenticated(state);
    if (!link || (isSeen && !isSignedIn)) return;

    const userId = selectProfile(state)?.id;
    const isOthers = isSignedIn && ownerId !== undefined && !isSameId(ownerId, userId);
    const screen = isOthers ? undefined : open(link);
    if (!isSignedIn && FOR_DRIVERS.has(screen)) return waitingLinks.change({ isSeen: true });
    waitingLinks.change({ main: undefined });
    if (screen) followed.current = { link, screen, at: Date.now(), ownerId: userId };
  };

  const followSignIn = () => {
    const { authentication: link } = waitingLinks.get();
    if (!link) return;
    const isDriver = selectIsAuthenticated(getState());
    // A new password is chosen before the app.
    const isForGuests = !!getAction(link, 'main');
    if (!isDriver && !isForGuests && dispatch(openSignIn())) return;
    waitingLinks.change({ authentication: undefined });
    if (!isDriver && isForGuests && !dispatch(keepGuestCharging())) open(link);
  };

  const arrive = useEffectEvent(() => {
    // Who has seen it and goes on without signing in doesn't want it.
    const isUnwanted = waitingLinks.get().isSeen && !selectIsAuthenticated(getState());
    if (isUnwanted) waitingLinks.change({ main: undefined });
  });
  const look = useEffectEvent(() => {
    const name = nameScreen(container?.getCurrentRoute());
    // A guest signs in there as well.
    if (name === ScreenName.PendingLoginLink) return;
    // A new navigator tells of its first screen when it has followed the link already.
    const hasLeft = isForDrivers.current && !FOR_DRIVERS.has(name);
    isForDrivers.current = FOR_DRIVERS.has(name);
    // It has brought what it could.
    if (hasLeft && FOR_DRIVERS.has(followed.current?.screen)) followed.current = undefined;
    if (!waitingLinks.get().main) return;
    if (selectIsAuthenticated(getState())) followMain();
    else if (hasLeft) waitingLinks.change({ main: undefined });
  });
  const depart = useEffectEvent(() => {
    const { link, at, ownerId } = followed.current ?? {};
    const isLoginOver = selectErrorsState(getState()).userUnAuth;
    const isJustOver = isLoginOver && at && Date.now() - at < JUST_NOW_MS;
    if (link && isJustOver && !waitingLinks.get().main) waitingLinks.waitFor(link, ownerId);
  });
  useEffect(() => {
    arrive();
    const stopLooking = container?.addListener('state', () => look());
    return () => {
      stopLooking?.();
      depart();
    };
  }, [container]);

  useFollowing(() => {
    followMain();
    followSignIn();
  });

  return { hasLedDriver };
}

/** A navigator is there before the screen that it was opened for. */
function nameScreen(route?: { name: string; params?: object }): string | undefined {
  const { screen, params } = (route?.params ?? {}) as { screen?: string; params?: object };
  return screen ? nameScreen({ name: screen, params }) : route?.name;
}
