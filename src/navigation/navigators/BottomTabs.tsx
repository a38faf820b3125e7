/*
 * Draws the bottom bar from the tab navigator's state and decides what a press does. The
 * navigator's routes pass through a filter first, so a route can be registered and reachable
 * without standing in the bar. Label, icon and press target of a route go through one reservation
 * check, which turns the scan tab into the way to the reserved charge point. A press is announced
 * to the navigator before it acts, so that listeners can prevent it.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';

import { useHasRunningSession } from '@/backend/session';
import { useActiveReservation } from '@/charging/reservation/useActiveReservation';
import { useNavigate } from '@/core/navigation/useNavigate';
import { endWish } from '@/core/navigation/useWish';
import { ScreenName } from '@/core/ScreenName';
import { useSettings } from '@/core/settings/useSettings';
import { MainNavContainer, MainNavLink } from '@/design_system/components';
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
import { themedStyles } from '@/design_system/theme';
import { SafeAreaView } from '@/platform/safe-area';

type BottomTabsProps = Pick<BottomTabBarProps, 'state' | 'descriptors' | 'navigation'> & {
  /**
   * False takes away the visible text only. The accessibility label is set either way.
   */
  renderLabels: boolean;
};
type TabRoute = BottomTabBarProps['state']['routes'][number];

/**
 * Charging and scanning share a place: nobody does both at once. While a charge point is kept for
 * the driver, scanning gives way to starting there.
 */
export const BottomTabs = ({ state, descriptors, navigation, renderLabels }: BottomTabsProps) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { navigateToMap } = useNavigate();
  const { hasActiveReservation, locationId, isFindingLocation, openReserved, isOpening } =
    useActiveReservation();
  const isInBar = useIsInBar();
  // The index counts hidden routes too, so it must be applied to the unfiltered list. Filtering
  // keeps the same route objects, which is why comparing with === works below.
  const focusedRoute = state.routes[state.index];
  const isReservation = ({ name }: TabRoute) => hasActiveReservation && name === ScreenName.ScanQR;

  const getLabel = (route: TabRoute) => {
    if (isReservation(route)) return t('reservation:reserving');
    // A tabBarLabel may also be a function in React Navigation, hence the string check. An empty
    // label falls through to the title, and a missing title to the route's name.
    const { tabBarLabel, title } = descriptors[route.key]!.options;
    return (typeof tabBarLabel === 'string' && tabBarLabel) || title || route.name;
  };

  const press = (route: TabRoute) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true });
    if (event.defaultPrevented) return;
    // Runs after the check above, so a prevented press leaves the wish as it was.
    endWish();
    // A reservation with neither a locationId nor a search for one under way reaches the last
    // branch: the press opens the scan route, though label and icon show the reservation.
    if (route === focusedRoute) {
      // A stack returns by itself to its first screen. There the start of a charge may cover the map.
      if (route.name === ScreenName.PublicChargingStack) navigateToMap();
    } else if (isReservation(route) && (locationId || isFindingLocation)) openReserved();
    else navigation.navigate(route.name);
  };

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={styles.bar}>
      <MainNavContainer>
        {state.routes.filter(isInBar).map((route) => {
          const isFocused = route === focusedRoute;
          // Also while a press waits for the reserved charge point, which shows that it counted.
          const isSolid = isFocused || (isOpening && isReservation(route));
          // The cast holds because HomeTabs takes its route names from the keys of tabIcons. A
          // route without an entry would fail on reading its icon.
          const icon = isReservation(route) ? reservationIcon : tabIcons[route.name as TabWithIcon];
          return (
            <MainNavLink
              key={route.name}
              icon={isSolid ? icon.focused : icon.plain}
              label={renderLabels ? getLabel(route) : undefined}
              accessibilityLabel={getLabel(route)}
              aria-selected={isFocused}
              onPress={() => press(route)}
              onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
            />
          );
        })}
      </MainNavContainer>
    </SafeAreaView>
  );
};

/**
 * Returns a predicate because hooks may not run inside the filter's callback: they are called once
 * here, and the result is applied to each route.
 */
function useIsInBar() {
  const isCharging = useHasRunningSession();
  const { isQRScannerDisabled, shouldRemoveEnterIdManually } =
    useSettings().features?.qrScanner ?? {};
  return ({ name }: TabRoute) => {
    if (name === ScreenName.ActiveSessionStack) return isCharging;
    // Links to charge points lead there all the same.
    if (name === ScreenName.ScanQR) {
      // It takes both flags to drop the tab. With the scanner disabled but manual entry kept,
      // !(true && false) is true, so the tab stays while nobody charges.
      return !isCharging && !(isQRScannerDisabled && shouldRemoveEnterIdManually);
    }
    return true;
  };
}

interface TabIcon {
  plain: IconDefinition;
  focused: IconDefinition;
}

const reservationIcon: TabIcon = { plain: timer, focused: timerSolid };

/**
 * With satisfies the names are checked and the exact keys are kept. A plain type annotation would
 * widen TabWithIcon to every screen name.
 */
const tabIcons = {
  [ScreenName.PublicChargingStack]: { plain: mapLocation, focused: mapLocationSolid },
  [ScreenName.ActiveSessionStack]: { plain: chargingStation, focused: chargingStationSolid },
  [ScreenName.ScanQR]: { plain: qrcode, focused: qrcodeSolid },
  [ScreenName.Help]: { plain: circleInfo, focused: circleInfoSolid },
} satisfies { [Route in ScreenName]?: TabIcon };

/** A tab of the bar has its icon above. */
export type TabWithIcon = keyof typeof tabIcons;

const useStyles = themedStyles((theme) =>
  StyleSheet.create({
    bar: { backgroundColor: theme.color1, ...theme.shadows.shadowSecondary },
  }),
);
