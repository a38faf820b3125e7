import { DrawerActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';

import { selectIsAuthenticated } from '@/core/authentication/authenticationSlice';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { endWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import type { RootState } from '@/core/store';
import { links } from '@/platform/links';

import { linkingConfiguration, type Branch } from './linkingConfiguration';

/** The newest link that nobody could follow yet. */
let waiting: string | undefined;
let follow: ((link: string) => boolean) | undefined;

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

  const open = useEffectEvent((link: string) => {
    const isSignedIn = selectIsAuthenticated(getState());
    const action = linkingConfiguration.getAction(link, branch, isSignedIn);
    if (!action) return branch === 'main';
    endWish();
    if (branch === 'main') clearTheWay();
    navigation.dispatch(action);
    return true;
  });

  useEffect(() => {
    const followHere = (link: string) => open(link);
    follow = followHere;
    if (waiting && open(waiting)) waiting = undefined;
    return () => {
      if (follow === followHere) follow = undefined;
    };
  }, []);
}

type Routes = NavigationState | PartialState<NavigationState> | undefined;

const isOpen = (name: ScreenName, state: Routes): boolean =>
  !!state?.routes.some((route) => route.name === name || isOpen(name, route.state));

/** Neither the menu nor a guest's steps may lie over what a link opens. */
function useClearTheWay() {
  const navigation = useAppNavigation();
  const { navigateToMap } = useNavigate();

  return () => {
    const state = navigation.getState();
    const target = state?.routes[0]?.state?.key;
    if (target) navigation.dispatch({ ...DrawerActions.closeDrawer(), target });
    // Their end is the end of a guest's login.
    if (isOpen(ScreenName.AdHocChargingSteps, state)) navigateToMap();
  };
}
