import type { AppParamList } from '@/core/navigation/AppScreenProps';
import { useAppNavigation } from '@/core/navigation/useAppNavigation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { ScreenName } from '@/core/ScreenName';
import type { Identifier } from '@/platform/backend-client';

export type ScanTarget = NonNullable<AppParamList['ScanQR']>['onSuccessNavToScreen'];

/** Goes on with the charge point that was found: to a charge, unless it is to read an RFID tag. */
export function useOpenCharger(target: ScanTarget) {
  const { navigate } = useAppNavigation();
  const { navigateToStartChargingSession } = useNavigate();

  return (locationId: Identifier, evseId: Identifier) => {
    if (target === ScreenName.ReadRfIdTag) navigate(target, { locationId, evseId });
    else navigateToStartChargingSession(locationId, evseId);
  };
}
