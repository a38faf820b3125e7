import { ScreenName } from '@/core/ScreenName';
import { chargingStation } from '@/design_system/icons/chargingStation';
import { chargingStationSolid } from '@/design_system/icons/chargingStationSolid';
import { circleInfo } from '@/design_system/icons/circleInfo';
import { circleInfoSolid } from '@/design_system/icons/circleInfoSolid';
import { mapLocation } from '@/design_system/icons/mapLocation';
import { mapLocationSolid } from '@/design_system/icons/mapLocationSolid';
import { qrcode } from '@/design_system/icons/qrcode';
import { qrcodeSolid } from '@/design_system/icons/qrcodeSolid';
import { timer } from '@/design_system/icons/timer';
import { timerSolid } from '@/design_system/icons/timerSolid';
import type { IconDefinition } from '@/design_system/icons/types';

interface TabIcon {
  plain: IconDefinition;
  focused: IconDefinition;
}

export const reservationIcon: TabIcon = { plain: timer, focused: timerSolid };

export const tabIcons: { [Route in ScreenName]?: TabIcon } = {
  [ScreenName.PublicChargingStack]: { plain: mapLocation, focused: mapLocationSolid },
  [ScreenName.ActiveSessionStack]: { plain: chargingStation, focused: chargingStationSolid },
  [ScreenName.ScanQR]: { plain: qrcode, focused: qrcodeSolid },
  [ScreenName.Help]: { plain: circleInfo, focused: circleInfoSolid },
};
