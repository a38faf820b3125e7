import { DrawerActions, type NavigationState, type PartialState } from '@react-navigation/native';

import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';

type Routes = NavigationState | PartialState<NavigationState> | undefined;

const isOpen = (name: ScreenName, state: Routes): boolean =>
  !!state?.routes.some((route) => route.name === name || isOpen(name, route.state));

/** Neither the menu nor a guest's steps may lie over what opens by itself. */
export function useClearTheWay() {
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
