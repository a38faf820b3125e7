/*
 * Pairs a plain icon with a solid one for the focused state, by route.
 */
import { ScreenName } from '@/core/ScreenName';
import {
  chargingStation,
  chargingStationSolid,
  circleInfo,
  circleInfoSolid,
  mapLocation,
  mapLocationSolid,
  qrcode,
  qrcodeSolid,
  timer,
  timerSolid,
  type IconDefinition,
} from '@/design_system/icons';

interface TabIcon {
  plain: IconDefinition;
  focused: IconDefinition;
}

/**
 * Kept apart from the map, so it is not found by looking up a route.
 */
export const reservationIcon: TabIcon = { plain: timer, focused: timerSolid };

/**
 * The keys are optional: a route that is not listed gives undefined, which callers have to handle.
 */
export const tabIcons: { [Route in ScreenName]?: TabIcon } = {
  [ScreenName.PublicChargingStack]: { plain: mapLocation, focused: mapLocationSolid },
  [ScreenName.ActiveSessionStack]: { plain: chargingStation, focused: chargingStationSolid },
  [ScreenName.ScanQR]: { plain: qrcode, focused: qrcodeSolid },
  [ScreenName.Help]: { plain: circleInfo, focused: circleInfoSolid },
};
