import { useEffect, useEffectEvent, useRef } from 'react';
import { useStore } from 'react-redux';

import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { endWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import type { RootState } from '@/core/store';
import { links } from '@/platform/links';

import { useClearTheWay } from '../useClearTheWay';
import { linkingConfiguration, type Branch } from './linkingConfiguration';

/** The newest link that nobody could follow yet. */
let waiting: string | undefined;
let follow: ((link: string) => boolean) | undefined;

/** A guest is only asked there to sign in. Once he has, he is led there again. */
const FOR_DRIVERS = new Set<unknown>([ScreenName.RedeemVoucher, ScreenName.AcceptPartnerInvite]);

function receive(link: string) {
  if (linkingConfiguration.isOperatorLink(link) && !follow?.(link)) waiting = link;
}

/** Begins with the link that started the app. Each is followed once. */
export function watchLinks() {
  let isNewest = true;
  void links.initial().then((link) => {
    if (link && isNewest) receive(link);
  });
  return links.subscribe((link) => {
    isNewest = false;
    receive(link);
  });
}

/** For the navigators that links lead into. What the sign-in doesn't know waits until it is over. */
export function useLinks(branch: Branch) {
  const { getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const clearTheWay = useClearTheWay();
  const hasLedDriver = useRef(false);

  const open = useEffectEvent((link: string) => {
    const isSignedIn = selectIsAuthenticated(getState());
    const action = linkingConfiguration.getAction(link, branch, isSignedIn);
    if (!action) return branch === 'main';
    endWish();
    if (branch === 'main') clearTheWay();
    navigation.dispatch(action);
    // A guest may follow one and sign in later.
    hasLedDriver.current = isSignedIn;
    const { payload } = action as { payload?: { params?: { screen?: string } } };
    return isSignedIn || !FOR_DRIVERS.has(payload?.params?.screen);
  });

  useEffect(() => {
    const followHere = (link: string) => open(link);
    follow = followHere;
    if (waiting && open(waiting)) waiting = undefined;
    return () => {
      if (follow === followHere) follow = undefined;
    };
  }, []);

  return { hasLedDriver };
}
