import type { Identifier } from '@/platform/backend-client';

import { ScreenName } from '../ScreenName';
import type { AppParamList } from './AppScreenProps';
import { useAppNavigation } from './useAppNavigation';

/** The ways to the map and to what lies over it, from any screen. */
export function useNavigate() {
  const { navigate } = useAppNavigation();

  const navigateOverMap = (target: AppParamList['PublicChargingDrawer']) =>
    navigate(ScreenName.HomeTabs, {
      screen: ScreenName.PublicChargingStack,
      initial: false,
      // One map is enough: what lies over it goes.
      params: {
        screen: ScreenName.PublicChargingDrawer,
        initial: false,
        pop: true,
        params: target,
      },
    });

  return {
    navigateOverMap,

    navigateToMap: () => navigateOverMap({ screen: ScreenName.PublicCharging, initial: false }),

    navigateToStartChargingSession: (locationId: Identifier | undefined, evseId: Identifier) =>
      navigateOverMap({
        screen: ScreenName.StartChargingSession,
        initial: false,
        params: { locationId, evseId },
      }),
  };
}
